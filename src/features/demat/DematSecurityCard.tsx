import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { RedirectingBox } from '#/components/global/notices/RedirectingBox';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { BasketInvestingIcon, DematPortfolioIcon, GlobalInvestingIcon, TradingIcon } from '#/icons';
import { ScrollView } from '#/platform/lists';
import { useHoldingStatement } from './queries';
import { useBrokingPage } from './useBrokingPage';

const { cta } = analyticsKeys;

interface Service {
  title: TextKey;
  description: TextKey;
  /** The broking arm's own name for the service. */
  tag: string;
  Icon: ComponentType<SvgProps>;
  cta: string;
}

const SERVICES: Service[] = [
  {
    title: 'common.stockList.basket_investing',
    description: 'common.stockList.basket_investing_desc',
    tag: 'smallcase',
    Icon: BasketInvestingIcon,
    cta: cta.ZTR_BasketInvestment,
  },
  {
    title: 'common.stockList.portfolio',
    description: 'common.stockList.portfolio_desc',
    tag: 'portfolio',
    Icon: DematPortfolioIcon,
    cta: cta.ZTR_Portfolio,
  },
  {
    title: 'common.stockList.global_investing',
    description: 'common.stockList.global_investing_desc',
    tag: 'GlobalInvesting',
    Icon: GlobalInvestingIcon,
    cta: cta.ZTR_GlobalInvesting,
  },
  {
    title: 'common.stockList.buy_sell',
    description: 'common.stockList.buy_sell_desc',
    tag: 'Marketequity',
    Icon: TradingIcon,
    cta: cta.ZTR_BuySell,
  },
];

interface DematSecurityCardProps {
  /** The start of the test identifiers. The card's index follows. */
  iconKey: string;
  titleKey: string;
  descKey: string;
  sendBtnEventonCardPress?: (cta: string) => void;
}

/** The services of the broking arm, in a row. */
export function DematSecurityCard(props: DematSecurityCardProps) {
  const user = useStore(state => state.user);
  const { holdingStatementData } = useHoldingStatement(getAccountID(user));
  const holdings = user ? holdingStatementData : null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {SERVICES.map((service, index) => (
        <ServiceCard key={service.tag} {...props} service={service} index={index} holdings={holdings} />
      ))}
    </ScrollView>
  );
}

interface ServiceCardProps extends DematSecurityCardProps {
  service: Service;
  index: number;
  holdings: unknown[] | null;
}

function ServiceCard({
  service: { title, description, tag, Icon, cta },
  index,
  holdings,
  iconKey,
  titleKey,
  descKey,
  sendBtnEventonCardPress,
}: ServiceCardProps) {
  const { t } = useTranslation();
  const { isRedirecting, open } = useBrokingPage(tag, holdings);
  const press = () => {
    sendBtnEventonCardPress?.(cta);
    open();
  };
  return (
    <>
      <TouchableOpacity accessibilityRole="button" onPress={press} style={styles.card}>
        <Box {...testID(`${iconKey}${index}`)}>
          <Icon />
        </Box>
        <Text variant="text14SB" color="primaryText" marginTop="spacing12" {...testID(`${titleKey}${index}`)}>
          {t(title)}
        </Text>
        <Text variant="text12" color="darkGrayText" marginTop="spacing4" {...testID(`${descKey}${index}`)}>
          {t(description)}
        </Text>
      </TouchableOpacity>
      <RedirectingBox isVisible={isRedirecting} isVELTRASecurities />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: scale(12), paddingHorizontal: spacing.pageSpacing },
  card: {
    width: scaleByWidth(200),
    padding: scale(16),
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.mainBackground,
  },
});
