interface InvestmentGoalProps {
  /** Opens another of the dashboard's tabs. */
  onIndexChange: (index: number) => void;
}

/** Holds the place of the overview's goals until they are built. */
export const InvestmentGoal = (_: InvestmentGoalProps) => null;
