import { usePageLoad } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import { CasInProgressBanner, CasSyncedBanner, CasUploadBanner } from './banners';
import { ImportSheets } from './ImportSheets';
import { takeNotice } from './noticeKeys';
import { useStatementImport } from './useStatementImport';

interface CasBannersProps {
  /** Among the dashboard's cards, from where the new holdings can be seen. */
  isDashboard?: boolean;
  /** Across the foot of a screen, and a button at first. */
  isSyncButtonProp?: boolean;
}

/** Offers the import, says that it is under way, or that it is done. */
export function CasBanners({ isDashboard, isSyncButtonProp }: CasBannersProps) {
  const userId = useStore(state => state.user?.id);
  const { record, load, open, notice, isReady, isImporting, isSending, start } = useStatementImport('banner');
  const isSynced = notice === 'completed' && !isImporting;
  usePageLoad(isSynced ? analyticsKeys.pages.Success_Screen_CAS_Generation : undefined);

  const view = () => {
    if (userId !== undefined) takeNotice(userId, 'completed');
    if (isDashboard) navigate('dashboard_holdings', { screen: 'mutual_fund_holdings' });
  };
  const banner = () => {
    if (isImporting) return <CasInProgressBanner />;
    if (isSynced) return <CasSyncedBanner onPress={view} />;
    const isLoading = isSending || !(isReady || load.isFailing);
    return <CasUploadBanner isLoading={isLoading} isSyncButton={isSyncButtonProp} onPress={start} />;
  };
  return (
    <>
      {/* The button has its place from the start. When nobody knows how the import stands, it asks again. */}
      {(isReady || isSyncButtonProp) && banner()}
      <ImportSheets {...{ open, record }} />
    </>
  );
}
