import {
  type FeedbackFormProps,
  FeedbackForm as PackageFeedbackForm,
} from '#/components/packages/FeedbackForm';
import { type Theme, useLook } from '#/components/packages/theme';
import { useTranslations } from '../state/SdkContext';
import { InTheme } from './InTheme';
import { RadioButton } from './RadioButton';

/** A question with reasons to choose from. */
export function FeedbackForm({ theme, ...props }: FeedbackFormProps & { theme?: Theme }) {
  const translate = useTranslations();
  const look = useLook();
  return (
    <InTheme theme={theme ?? look.theme}>
      <PackageFeedbackForm {...props} textOf={translate} RadioButton={RadioButton} fieldHeight={70} />
    </InTheme>
  );
}
