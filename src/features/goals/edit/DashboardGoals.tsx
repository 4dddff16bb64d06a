import { journey } from '#/components/global/journey';
import { EditGoal } from './EditGoal';

/** The screens on which a goal is changed. */
export const DashboardGoals = journey<'dashboard_goals'>({ edit_goals: EditGoal });
