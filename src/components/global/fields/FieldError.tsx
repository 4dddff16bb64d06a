import { useTranslation } from 'react-i18next';
import type { TextKey } from '#/core/i18n/i18n';
import type { TextOptions } from '../Text';
import { ErrorText } from './ErrorText';

/** The error under a form field, given as a translation key. */
export function FieldError({ error, ...text }: TextOptions & { error?: string }) {
  const { t } = useTranslation();
  if (!error) return null;
  return (
    <ErrorText variant="text12M" color="error" paddingVertical="spacing5" {...text}>
      {t(error as TextKey)}
    </ErrorText>
  );
}
