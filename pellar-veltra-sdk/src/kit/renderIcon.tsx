import type { SvgProps } from 'react-native-svg';
import { getIcons, type IconName } from '../icons/icons';

/** An icon by its name; nothing for a name that there isn't. */
export function renderIcon(isDark: boolean, name?: string, props?: SvgProps) {
  const Icon = getIcons(isDark)[name as IconName];
  return Icon ? <Icon {...props} /> : null;
}
