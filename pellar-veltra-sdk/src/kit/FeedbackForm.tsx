import {
  type FeedbackFormProps,
  FeedbackForm as PackageFeedbackForm,
} from '#/components/packages/FeedbackForm';
import { type Theme, useSdkTheme } from '#/components/packages/theme';
import { useTranslations } from '../state/SdkContext';
import { RadioButton } from './RadioButton';
import { ThemeOverride } from './ThemeOverride';

/** A question with reasons to choose from. */
export function FeedbackForm({ theme, ...props }: FeedbackFormProps & { theme?: Theme }) {
  const translate = useTranslations();
  const sdkTheme = useSdkTheme();
  return (
    <ThemeOverride theme={theme ?? sdkTheme.theme}>
      <PackageFeedbackForm {...props} textOf={translate} RadioButton={RadioButton} fieldHeight={70} />
    </ThemeOverride>
  );
}
