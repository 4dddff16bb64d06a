/*
 * Picks one of three avatar icons by a gender code and hands it the remaining SVG props.
 */
import type { SvgProps } from 'react-native-svg';
import { GENDER_TYPE } from '#/core/constants';
import { FemaleAvatar, MaleAvatar, UserAvatar } from '#/icons';
import testID from '../testID';
import { testIds } from '../testIds';

const ids = testIds.userAvatar;

/** The customer's picture. It is neutral if the bank doesn't know their gender. */
export function GetUserAvatar({ gender, ...props }: SvgProps & { gender?: number | null }) {
  // The comparisons are strict, so `null`, `undefined` and unknown codes all reach the neutral
  // avatar at the end.
  if (gender === GENDER_TYPE.MALE) return <MaleAvatar {...props} {...testID(ids.male_user_avatar)} />;
  if (gender === GENDER_TYPE.FEMALE) return <FemaleAvatar {...props} {...testID(ids.female_user_avatar)} />;
  return <UserAvatar {...props} {...testID(ids.no_info_user_avatar)} />;
}
