import type { SvgProps } from 'react-native-svg';
import { getIcons, type IconName } from '../icons/icons';

/** Renders an icon by name. An unknown name renders nothing. */
export function renderIcon(isDark: boolean, name?: string, props?: SvgProps) {
  const Icon = getIcons(isDark)[name as IconName];
  return Icon ? <Icon {...props} /> : null;
}
