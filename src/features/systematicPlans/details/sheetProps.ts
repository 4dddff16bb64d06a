import type { SystematicPlan } from '#/bank/plans/types';
import type { PlanChange } from './changePlan';

/** The properties of the sheets that change a plan. Only their buttons close them. */
export interface PlanSheetProps {
  isVisible: boolean;
  plan: SystematicPlan;
  /** "SIP" */
  currentTxnType: string;
  /** A change is being sent. */
  isChanging: boolean;
  onClose: () => void;
  onChange: (change: PlanChange) => void;
}
