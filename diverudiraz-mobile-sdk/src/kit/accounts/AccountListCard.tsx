import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { LightColors } from '#/components/packages/palettes';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { getMaskedString } from '../../accounts/rules';
import type { LinkedAccount } from '../../accounts/types';
import { getCardElevationStyle } from '../../format/colors';
import { formatTimeStamp } from '../../format/dates';
import { CONSENT_STATUS } from '../../settings/constants';
import type { StringKey } from '../../settings/strings';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { Price } from '../text/Price';
import { ConsentStatusBar } from './ConsentStatusBar';

interface AccountListCardProps {
  maskAccountNo?: string;
  amount?: number;
  onPress?: () => void;
  /** The URL of the bank's logo. */
  icon?: string;
  /** The logo's accessible label. */
  bankName?: string;
  hideBalance?: boolean;
  /** The status of the consent. PENDING and EXPIRED look different from the others. */
  status?: string;
  consentStatusOnPress?: () => void;
  onManualRefresh?: () => void;
  /** Fresh data has been requested. */
  refreshing?: boolean;
  fetchDataDetails?: Pick<LinkedAccount, 'recordUpdatedDate' | 'enableRefreshButton' | 'dataFetchStatus'>;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** Why an account has no fresh data, by the status of its last fetch. */
const REASONS: Partial<Record<string, StringKey>> = {
  DEFAULT: 'fetchDataMessageDefault',
  INIT: 'fetchDataMessageInit',
  READY: 'fetchDataMessageReady',
  RECEIVED: 'fetchDataMessageReceived',
  FAILED: 'fetchDataMessageFailed',
};

const refreshAnimation = () => require('#/assets/animations/refreshing.json');

/** One linked account: its number, its bank, its balance, and how recent that is. */
export function AccountListCard({
  maskAccountNo = '',
  amount,
  onPress,
  icon,
  bankName,
  hideBalance = false,
  status,
  consentStatusOnPress,
  onManualRefresh,
  refreshing = false,
  fetchDataDetails = {},
  color,
  style,
  testId = 'accountListCard',
}: AccountListCardProps) {
  const texts = useTranslations();
  const { RUST } = useSdkTheme().theme.colors.TERTIARY;
  const { ArrowRightColorPrimaryShade: Arrow, Warning, RightArrow } = getIcons();
  const { recordUpdatedDate, enableRefreshButton, dataFetchStatus = '' } = fetchDataDetails;
  const isPending = status === CONSENT_STATUS.PENDING;
  const reason = refreshing ? 'fetchDataMessageLoading' : isPending ? undefined : REASONS[dataFetchStatus];
  const background = color ? { backgroundColor: color } : undefined;
  return (
    <View style={[styles.card, getCardElevationStyle(), style, background]}>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ disabled: isPending }}
        onPress={onPress}
        {...getTestIdProps(TestID.accListCard)}
      >
        <View style={[styles.number, { backgroundColor: RUST[500] }]}>
          <Text
            font="semibold"
            size="xsmall"
            color="SHADES.WHITE_00"
            {...getTestIdProps(`${testId}_maskedAccountNumber`)}
          >
            {getMaskedString(maskAccountNo)}
          </Text>
        </View>
        {icon ? (
          <Image
            accessibilityLabel={bankName}
            source={{ uri: icon }}
            style={styles.logo}
            {...getTestIdProps(`${testId}_${TestID.image}`)}
          />
        ) : (
          !isPending && (
            <View style={styles.arrow}>
              <Arrow />
            </View>
          )
        )}
        <Price
          amount={amount}
          currency={texts.currencySymbol}
          hide={hideBalance}
          showAnimatingDots={isPending}
          testId={`${testId}_${TestID.price}`}
          style={styles.amount}
        />
      </Pressable>
      {status === CONSENT_STATUS.EXPIRED ? (
        <ConsentStatusBar
          leftIcon={<Warning width={16} height={16} />}
          statusText={texts.consentExpiredOn}
          linkText={texts.reLink}
          rightIcon={<RightArrow width={12} height={12} />}
          onLinkPress={consentStatusOnPress}
          style={styles.expired}
        />
      ) : (
        <ConsentStatusBar
          statusText={
            isPending
              ? texts.fetchDataMessagePending
              : `${texts.updatedOn} ${formatTimeStamp(recordUpdatedDate)}`
          }
          tooltip={reason && texts[reason]}
          linkLabel="Refresh"
          linkProgress={refreshing ? texts.fetchDataMessageLoading : undefined}
          rightIcon={
            enableRefreshButton && (
              <LottieAnimation
                key={String(refreshing)}
                document={refreshAnimation()}
                size={16}
                autoPlay={refreshing}
                loop={refreshing}
              />
            )
          }
          onLinkPress={refreshing ? undefined : onManualRefresh}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 16, backgroundColor: LightColors.TERTIARY.VIOLET[50] },
  number: { alignSelf: 'flex-start', paddingHorizontal: 8, borderRadius: 10 },
  // In the corner of the card.
  logo: { position: 'absolute', top: -16, right: -16, width: 105, height: 60 },
  arrow: { position: 'absolute', top: 0, right: 0 },
  amount: { marginVertical: 12 },
  expired: { marginTop: 8 },
});
