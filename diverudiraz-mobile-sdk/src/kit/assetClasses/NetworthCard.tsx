/*
 * Shows a title, a large amount and the time of the last sync, centred in light colours. Flags
 * from the caller switch the extras on: the info icon, the change chip and the eye button. The
 * card doesn't remember whether the amount is hidden: the eye button reports through
 * `onHideToggle`, and the caller must send the new value back as `hideBalance`. While loading, a
 * skeleton replaces everything.
 */
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { formatTimeStamp, type Time } from '../../format/dates';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { VisibilityToggle } from '../buttons/VisibilityToggle';
import { getIcons } from '../icons';
import { ToolTipWrapper } from '../sheets/ToolTipWrapper';
import { Chip } from '../text/Chip';
import { Price } from '../text/Price';

interface NetworthCardProps {
  /**
   * Falls back to a translated title when undefined; an empty string is kept as it is.
   */
  title?: string;
  networth?: number;
  /**
   * Drawn only when `showChange` is true.
   */
  percentageChange?: number;
  showChange?: boolean;
  /**
   * Without it the line holds a single space, which keeps its height, so the card doesn't jump
   * when the time arrives.
   */
  lastSync?: Time;
  loading?: boolean;
  /** Adds an "i" after the title, which explains it. */
  showInfo?: boolean;
  /** The "i" calls `onInfoPress` instead of opening a tooltip. */
  noTooltip?: boolean;
  /**
   * Runs only if both `showInfo` and `noTooltip` are true. Otherwise the icon's own Pressable is
   * disabled, so it doesn't claim the touch and the wrapper around it can respond.
   */
  onInfoPress?: () => void;
  tooltipDesc?: string;
  /**
   * May be null. The price treats that as visible through Boolean(), while the eye button receives
   * the value unchanged.
   */
  hideBalance?: boolean | null;
  /** Called with whether the amount should be hidden. Without it there is no eye button. */
  onHideToggle?: (isHidden: boolean) => void;
}

/** The large total at the top of a screen, on a dark background. */
export function NetworthCard({
  title,
  networth = 0,
  percentageChange = 0,
  showChange = false,
  lastSync,
  loading = false,
  showInfo = false,
  noTooltip = false,
  onInfoPress,
  tooltipDesc,
  hideBalance = false,
  onHideToggle,
}: NetworthCardProps) {
  const texts = useTranslations();
  const { info: InfoIcon } = getIcons(true);
  // Must stay below the hook, or the number of hooks would differ between renders and React would
  // throw.
  if (loading) return <NetworthCardShimmer />;
  return (
    <Box alignItems="center" gap={6} paddingVertical={16} paddingHorizontal={20}>
      <ToolTipWrapper placement="bottom" noTooltip={noTooltip} description={tooltipDesc}>
        <Box flexDirection="row" alignItems="center" gap={6}>
          <Text color="SHADES.WHITE_00" {...getTestIdProps(TestID.networthTitle)}>
            {title ?? texts.totalCurrentValue}
          </Text>
          {showInfo && (
            <Pressable disabled={!noTooltip} onPress={onInfoPress} {...getTestIdProps(TestID.infoIconClick)}>
              <InfoIcon width={16} height={16} color="#FFFFFF" />
            </Pressable>
          )}
        </Box>
      </ToolTipWrapper>
      <Box flexDirection="row" alignItems="center" gap={10}>
        <Price
          mode="simple"
          amount={networth}
          currency={texts.currencySymbol}
          labelColor="SHADES.WHITE_00"
          hide={Boolean(hideBalance)}
          testId={TestID.networthValue}
        />
        {showChange && <Chip label={percentageChange} />}
        {onHideToggle && <VisibilityToggle visibility={hideBalance} onPress={onHideToggle} />}
      </Box>
      <Text size="xsmall" color="NEUTRAL.400" align="center">
        {lastSync ? `${texts.asOf} ${formatTimeStamp(lastSync)}` : ' '}
      </Text>
    </Box>
  );
}

/**
 * The bars stand for title, amount and sync time. They use a dark shade because the card lies on a
 * dark background.
 */
const NetworthCardShimmer = () => (
  <Box alignItems="center" gap={10} paddingVertical={18}>
    <Box width={150} height={18} borderRadius={8} backgroundColor="NEUTRAL.800" />
    <Box width={190} height={26} borderRadius={8} backgroundColor="NEUTRAL.800" />
    <Box width={100} height={16} borderRadius={8} backgroundColor="NEUTRAL.800" />
  </Box>
);
