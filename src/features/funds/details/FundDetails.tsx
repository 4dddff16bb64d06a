import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { useFundDetails, useFundGraphDetails } from '#/bank/funds/fundQueries';
import { HeaderWithGradientBG } from '#/components/global/bars/HeaderWithGradientBG';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { spacing } from '#/components/global/theme/spacing';
import { useParams } from '#/core/navigation/navigation';
import { FundHeader } from './FundHeader';
import { FundOverview } from './FundOverview';

/** The page of one fund. */
export function FundDetails() {
  const { t } = useTranslation();
  const { instrumentId, isDataComingFromNfo: isNew } = useParams<'fund_details'>();
  const { fund, ...load } = useFundDetails(instrumentId);
  // Loads the price history at the same time. `FundHistory`, which shows it, only appears with the fund.
  useFundGraphDetails(instrumentId, !isNew);
  const [scrollY] = useState(() => new Animated.Value(0));
  return (
    <ScreenFrame
      scrollY={scrollY}
      header={
        <HeaderWithGradientBG title={t('fund_details.scheme_details')} isDoubleHeight scrollY={scrollY} />
      }
      contentStyle={styles.content}
    >
      <QueryGate queries={[load]} data={fund}>
        {data => (
          <>
            <FundHeader key={`header${instrumentId}`} fund={data} />
            <FundOverview key={instrumentId} fund={data} />
          </>
        )}
      </QueryGate>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: spacing.spacing12 } });
