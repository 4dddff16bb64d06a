import { useTranslation } from 'react-i18next';
import type { TextKey } from '#/core/i18n';
import { useAnnounced } from '#/platform/useAnnounced';
import { Text, type TextOptions } from '../Text';

/** The error under a form field, by its text's key; nothing when there is none. */
export function FieldError({ error, ...text }: TextOptions & { error?: string }) {
  const { t } = useTranslation();
  useAnnounced(error && t(error as TextKey));
  if (!error) return null;
  return (
    <Text variant="text12M" color="error" paddingVertical="spacing5" aria-live="polite" {...text}>
      {t(error as TextKey)}
    </Text>
  );
}
