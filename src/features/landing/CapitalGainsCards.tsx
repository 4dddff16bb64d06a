import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/global/Box';
import { useBottomCardHeights } from '#/components/global/layout/BottomCardSpacer';
import { CapitalGainFeatureModal } from '#/components/global/sheets/CapitalGainFeatureModal';
import { spacing } from '#/components/global/theme/spacing';
import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';
import { STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { boolean } from '#/core/schema';
import { useStore } from '#/core/store';
import {
  deleteBGDownloadData,
  nextAnnouncement,
  openStatement,
} from '#/features/reports/backgroundStatements';
import { nameOfYear } from '#/features/reports/financialYears';

const { EXPLORE_BTN_ACCESSED, CROSS_BTN_ACCESSED } = CG_STATEMENT_KEYS;

/**
 * The cards above the tabs: one announces capital-gains statements until the customer has answered it, and the other
 * shows each statement that has been completed in the background.
 */
export function CapitalGainsCards({ mayAnnounce }: { mayAnnounce: boolean }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const userId = useStore(state => state.user?.id);
  const record = useStore(state => state.bgDownloadDataCG);
  const [isAnnouncementOpen, setIsAnnouncementOpen] = useState(false);
  useEffect(() => {
    Promise.all([EXPLORE_BTN_ACCESSED, CROSS_BTN_ACCESSED].map(key => cacheService.get(key, boolean))).then(
      answers => setIsAnnouncementOpen(!answers.some(Boolean)),
    );
  }, []);
  const endAnnouncement = (answer: string) => {
    setIsAnnouncementOpen(false);
    cacheService.set(answer, true);
  };

  const [shownYear, setShownYear] = useState<string>();
  const year = (userId && record.userId === userId && nextAnnouncement(record, shownYear)) || '';
  const statement = record.downloadData[year];
  const readyYear = statement?.isMFCentralReportDownloaded ? year : undefined;
  // The card keeps its statement, even if another one is finished meanwhile.
  if (readyYear !== shownYear) setShownYear(readyYear);
  const measureAnnouncement = useReportCardHeight('news', Boolean(userId && isAnnouncementOpen));
  const measureStatement = useReportCardHeight('statement', Boolean(readyYear));

  const url = statement?.mfCentralReportUrl;
  const [answerStatement, isOpening] = useAsyncLock(async (isExplored: boolean) => {
    if (!isExplored || !url) {
      endAnnouncement(CROSS_BTN_ACCESSED);
      await deleteBGDownloadData(year);
    } else if (url !== STATEMENT_DOWNLOAD_STATUS.STATUS_GENERATION_NO_DATA) await openStatement(year);
  });

  if (!userId) return null;
  return (
    <Box pointerEvents="box-none" style={[styles.frame, { bottom: bottom + spacing.spacing16 }]}>
      {isAnnouncementOpen && mayAnnounce && (
        <CapitalGainFeatureModal
          isVisible
          onLayout={measureAnnouncement}
          capitalGainPopupCallback={(_, isExplored) =>
            endAnnouncement(isExplored ? EXPLORE_BTN_ACCESSED : CROSS_BTN_ACCESSED)
          }
        />
      )}
      {readyYear && (
        <CapitalGainFeatureModal
          isVisible
          isStatementDownloaded
          isOpening={isOpening}
          onLayout={measureStatement}
          capitalGainPopupCallback={(_, isExplored) => answerStatement(isExplored)}
          popupShowingForTenure={year}
          tenureName={nameOfYear(Number(year), t)}
          mfCentralReportURL={url}
        />
      )}
    </Box>
  );
}

/**
 * Reports a card's height, so that the pages below can make room. While another screen hides the card, they keep that
 * room.
 */
function useReportCardHeight(card: 'news' | 'statement', isOpen: boolean) {
  useEffect(() => (isOpen ? () => useBottomCardHeights.setState({ [card]: 0 }) : undefined), [card, isOpen]);
  return ({ nativeEvent }: LayoutChangeEvent) =>
    useBottomCardHeights.setState({ [card]: nativeEvent.layout.height + 2 * spacing.spacing16 });
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0 },
});
