import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { colors } from '../theme/colors';

/**
 * Turns in the place of what loads, and says so. Where words or a busy control tell it already, take an
 * `ActivityIndicator` that is `aria-hidden`.
 */
export function Spinner({ color = colors.primaryColor, ...spinner }: ActivityIndicatorProps) {
  const { t } = useTranslation();
  return <ActivityIndicator accessibilityLabel={t('common.loading')} color={color} {...spinner} />;
}
