import {
  type FeedbackFormProps,
  FeedbackForm as PackageFeedbackForm,
} from '#/components/packages/FeedbackForm';
import type { StringKey } from '../../settings/strings';
import { useTranslations } from '../../store/hooks';
import { RadioButton } from './RadioButton';

/** A question with reasons to choose from. */
export function FeedbackForm(props: FeedbackFormProps) {
  const texts = useTranslations();
  const textOf = (key: string) => texts[key as StringKey];
  return <PackageFeedbackForm {...props} textOf={textOf} RadioButton={RadioButton} fieldHeight={90} />;
}
