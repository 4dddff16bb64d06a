import { StyleSheet } from 'react-native';
import type { AccountGoal } from '#/bank/goals/types';
import { Box } from '#/components/global/Box';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { CustomGoalIcon } from '#/icons';
import { GetGoalIcon } from './GetGoalIcon';
import { getGoalBgColor } from './goalCardColors';

interface GoalPictureProps {
  goal: Pick<AccountGoal, 'name' | 'goalCategory' | 'goalCategoryId'>;
  /** The size of the box around the picture, as in the designs. It is scaled to the phone. */
  width?: number;
  height?: number;
}

/** A goal's picture on its colour. Goals without a category share a default picture. */
export function GoalPicture({ goal, width = 40, height = 40 }: GoalPictureProps) {
  if (!Number(goal.goalCategoryId)) return <CustomGoalIcon />;
  const box = { width: scale(width), height: scale(height), backgroundColor: getGoalBgColor(goal.name) };
  return (
    <Box style={[styles.box, box]}>
      <GetGoalIcon {...goal} customWidth={width * 0.75} customHeight={height * 0.75} />
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: borderRadii.radius8 },
});
