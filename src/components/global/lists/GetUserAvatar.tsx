import type { SvgProps } from 'react-native-svg';
import { FemaleAvatar, MaleAvatar, UserAvatar } from '#/icons';
import testID from '../testID';
import { testIds } from '../testIds';

const ids = testIds.userAvatar;

/** The customer's picture: 1 male, 2 female, otherwise neutral. */
export function GetUserAvatar({ gender, ...props }: SvgProps & { gender?: number | null }) {
  if (gender === 1) return <MaleAvatar {...props} {...testID(ids.male_user_avatar)} />;
  if (gender === 2) return <FemaleAvatar {...props} {...testID(ids.female_user_avatar)} />;
  return <UserAvatar {...props} {...testID(ids.no_info_user_avatar)} />;
}
