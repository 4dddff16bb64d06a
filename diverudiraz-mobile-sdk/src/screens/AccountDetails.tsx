import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { ScrollView } from '#/platform/lists';
import { depositoryIcon, getMaskedString } from '../accounts/rules';
import { screenEvent } from '../events/events';
import { getIcons } from '../kit/icons';
import { ListHeader } from '../kit/lists/ListHeader';
import { Message } from '../kit/notices/Message';
import { PortfolioHeader } from '../kit/portfolio/PortfolioHeader';
import { Screens } from '../navigation/Screens';
import type { StringKey } from '../settings/strings';
import { useAppSelector, useTranslations } from '../store/hooks';

interface AccountDetailsProps {
  /** The depository. */
  fipId?: string;
  /** Reloads the holdings, with which the details arrive. */
  onRetry: () => void;
}

/** The holder of a demat account. */
export function AccountDetails({ fipId, onRetry }: AccountDetailsProps) {
  const texts = useTranslations();
  const { SHADES } = useSdkTheme().theme.colors;
  const { NoTransactions } = getIcons();
  const { accountDetails = {}, holdings } = useAppSelector(state => state.equity);
  useEffect(() => screenEvent(Screens.PORTFOLIO_ACC_DETAILS), []);
  const fields = Object.entries(accountDetails);
  if (!fields.length && !holdings.status.loading)
    return (
      <Message
        title={texts.apiErrorTitle}
        description={texts.apiErrorDesc}
        image={<NoTransactions />}
        buttonLabel={texts.retry}
        onPress={onRetry}
      />
    );
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: SHADES.DEFAULT }}
      contentContainerStyle={styles.content}
    >
      <ListHeader
        title={texts.holderDetails}
        card={
          <PortfolioHeader
            title={texts.dematAcNo}
            subTitle={getMaskedString(accountDetails.dematId)}
            SVGIcon={depositoryIcon(fipId)}
          />
        }
      >
        {fields.map(([key, value]) => {
          const label = texts[key as StringKey];
          return (
            label && (
              <Box key={key} paddingHorizontal={16}>
                <Text size="xsmall" color="NEUTRAL.DEFAULT">
                  {label}
                </Text>
                <Text font="semibold">{value}</Text>
              </Box>
            )
          );
        })}
        {!fields.length && <DetailsShimmer />}
      </ListHeader>
    </ScrollView>
  );
}

const DetailsShimmer = () =>
  [0, 1, 2, 3, 4, 5].map(index => (
    <Box key={index} gap={6} paddingHorizontal={16}>
      <Box width={90} height={12} borderRadius={4} backgroundColor="NEUTRAL.200" />
      <Box width={180} height={16} borderRadius={4} backgroundColor="NEUTRAL.200" />
    </Box>
  ));

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 40 } });
