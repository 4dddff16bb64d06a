/*
 * Frames a fund's title, logo and chips, followed by whatever the page passes as children, in one
 * card. The parts are stacked with the same gap between them, and the badge is added only for a
 * fund with the `buy` recommendation.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import { Box } from '../Box';
import { cardFrame } from '../theme/commonStyles';
import { spacing } from '../theme/spacing';
import { ChipListRow } from './ChipListRow';
import { InstrumentTitleWithIcon } from './InstrumentTitleWithIcon';
import { RecommendedBadge } from './RecommendedBadge';

interface SIPDetailsCardProps {
  /** A fund, or a holding or plan with the fund's details. */
  fund: {
    /**
     * Preferred as the title. `instrumentName` is used if this is missing or empty.
     */
    instrumentFullName?: string;
    instrumentName?: string;
    serviceProviderId?: number;
    instrumentRecommendationType?: number;
  };
  /**
   * Handed on unfiltered, so `undefined` entries reach `ChipListRow` too.
   */
  chips?: (string | undefined)[];
  children: ReactNode;
}

/** The card at the top of a page about one fund. */
export const SIPDetailsCard = ({ fund, chips, children }: SIPDetailsCardProps) => (
  <Box style={styles.card}>
    {fund.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value && <RecommendedBadge />}
    <InstrumentTitleWithIcon
      insName={fund.instrumentFullName || fund.instrumentName}
      serviceProviderId={fund.serviceProviderId}
      labelVariant="text18Bold"
      labelLineHeight={24}
      iconSize={48}
      customMarginForTitleWithIcon="spacing16"
    />
    <ChipListRow color="darkGrayText" arrData={chips} />
    {children}
  </Box>
);

/**
 * `gap` and `padding` come after the spread, so they win over the same keys in `cardFrame`.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, gap: spacing.spacing12, padding: spacing.spacing16 },
});
