import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { EditGoal } from './EditGoal';

/** The screens on which a goal is changed. */
export const DashboardGoals = createJourneyNavigator<'dashboard_goals'>({ edit_goals: EditGoal });
