import { StyleSheet } from 'react-native';
import { sourceNameOf } from '#/bank/portfolio/sources';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { ChipListRow } from '#/components/global/lists/ChipListRow';
import { InstrumentTitleWithIcon } from '#/components/global/lists/InstrumentTitleWithIcon';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import { CornerWaves } from '#/components/global/pictures/CornerWaves';
import { scaleByWidth } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import ExternalHoldingBadge from './ExternalHoldingBadge';

interface InstrumentDetailHeaderProps {
  isRecommended?: boolean;
  isExternalHolding?: boolean;
  brokerType?: string;
  instrumentName?: string;
  /** Empty ones are left out. */
  badges?: (string | undefined)[];
  serviceProviderId?: number;
  navBarTestId?: string;
  disableBackButton?: boolean;
}

/** The dark header of a holding's page: the scheme, and where it is held. */
export const InstrumentDetailHeader = ({
  isRecommended,
  isExternalHolding,
  brokerType,
  instrumentName,
  badges,
  serviceProviderId,
  navBarTestId,
  disableBackButton,
}: InstrumentDetailHeaderProps) => (
  <Box backgroundColor="primaryColorDark" overflow="hidden">
    <PageNavBar
      background="primaryColorDark"
      color="whiteText"
      keyName={navBarTestId}
      disable={disableBackButton}
    />
    <CornerWaves opacity={0.4} />
    {instrumentName && (
      <Box style={styles.scheme}>
        <Box flexDirection="row">
          {isRecommended && <RecommendedBadge variant="header" />}
          {isExternalHolding && (
            <ExternalHoldingBadge badgeType={sourceNameOf(brokerType)} hasMarginLeft={isRecommended} />
          )}
        </Box>
        <InstrumentTitleWithIcon
          insName={instrumentName}
          labelVariant="text18SB"
          labelColor="whiteText"
          labelLineHeight={27}
          serviceProviderId={serviceProviderId}
          iconSize={62}
          customMarginForTitleWithIcon="spacing16"
        >
          <ChipListRow
            arrData={badges}
            variant="text10M"
            color="grayBadgeBg"
            backgroundColor="purpleBadgeBg"
            wrapperStyle={styles.badges}
          />
        </InstrumentTitleWithIcon>
      </Box>
    )}
  </Box>
);

const styles = StyleSheet.create({
  scheme: { paddingHorizontal: spacing.pageSpacing, paddingBottom: spacing.spacing20 },
  // At least as tall as a badge. Badges often load last, and the page must not move then.
  badges: { marginTop: spacing.spacing8, minHeight: scaleByWidth(26) },
});
