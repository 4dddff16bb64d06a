import { useBackButton } from '#/components/global/bars/useBackButton';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { goHome } from '#/core/navigation/navigation';

/** Shown while a step loads that has no header yet. The phone's Back button already leads home. */
export function StepLoader() {
  useBackButton(() => {
    goHome();
    return true;
  });
  return <PageLoader />;
}
