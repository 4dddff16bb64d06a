import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { colors } from '../theme/colors';

/**
 * A spinner that screen readers read as "Loading". Where a text or a busy control says so already, use an
 * `ActivityIndicator` with `aria-hidden` instead.
 */
export function Spinner({ color = colors.primaryColor, ...spinner }: ActivityIndicatorProps) {
  const { t } = useTranslation();
  return <ActivityIndicator accessibilityLabel={t('common.loading')} color={color} {...spinner} />;
}
