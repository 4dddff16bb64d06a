import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { CopilotSteps } from '#/components/global/notices/CoachMark';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { ChangeIndicatorText } from '#/components/global/text/ChangeIndicatorText';
import { ValueWithDecimal } from '#/components/global/text/ValueWithDecimal';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { defaultTheme } from '#/components/global/theme/theme';
import type { Amount } from '#/core/money/money';
import { CopilotWrapper } from './CopilotWrapper';

export interface OverviewCardItem {
  label: string;
  value: string;
  /** Shown after the value, coloured as a gain or a loss. */
  changeValue?: string;
  /** The exact amount, if it is known. A press shows it. */
  withoutFormatted?: Amount;
  /** Its icon opens an explanation. */
  xirr?: boolean;
}

interface HoldingsOverviewCardProps {
  mainTextLabel: string;
  mainTextValue: string;
  cardDataList: OverviewCardItem[];
  /** Attached below the card. */
  strip?: ReactNode;
  /** Opens the explanation of the XIRR, if there is one. */
  toggleInfoIcon?: () => void;
}

/** The total value of several holdings, their cost, and their gain. */
export function HoldingsOverviewCard({
  mainTextLabel,
  mainTextValue,
  cardDataList,
  strip,
  toggleInfoIcon,
}: HoldingsOverviewCardProps) {
  const [opened, setOpened] = useState<string>();
  const close = () => setOpened(undefined);
  return (
    <>
      <LinearGradient
        colors={defaultTheme.colorArrays.cardGradientColors}
        style={[styles.card, Boolean(strip) && styles.overStrip]}
      >
        <Text variant="text12" color="whiteText">
          {mainTextLabel}
        </Text>
        <ValueWithDecimal value={mainTextValue} mainValueTextColor="whiteText" />
        <Box style={styles.items}>
          {cardDataList.map(({ withoutFormatted, xirr, ...item }) =>
            withoutFormatted === undefined ? (
              <Box key={item.label}>
                <Figure {...item} onPressInfo={xirr ? toggleInfoIcon : undefined} />
              </Box>
            ) : (
              <CopilotWrapper
                key={item.label}
                label={item.label}
                amount={withoutFormatted}
                onCloseTooltip={close}
              >
                <CopilotSteps isVisible={opened === item.label} onCloseTooltip={close}>
                  <TouchableOpacity accessibilityRole="button" onPress={() => setOpened(item.label)}>
                    <Figure {...item} />
                    <Underline />
                  </TouchableOpacity>
                </CopilotSteps>
              </CopilotWrapper>
            ),
          )}
        </Box>
      </LinearGradient>
      {strip}
    </>
  );
}

interface FigureProps extends Pick<OverviewCardItem, 'label' | 'value' | 'changeValue'> {
  onPressInfo?: () => void;
}

const Figure = ({ label, value, changeValue, onPressInfo }: FigureProps) => (
  <>
    <Box flexDirection="row" alignItems="center" gap={4}>
      <Text variant="text12" color="whiteText">
        {label}
      </Text>
      {onPressInfo && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label}
          hitSlop={16}
          onPress={onPressInfo}
        >
          <FontIcon name="info-circle" size={scale(12)} color={colors.whiteText} />
        </TouchableOpacity>
      )}
    </Box>
    <Text variant="text16SB" color="whiteText">
      {value}{' '}
      {changeValue && (
        <ChangeIndicatorText variant="text16SB" bgVariant="dark" color="whiteText">
          {changeValue}
        </ChangeIndicatorText>
      )}
    </Text>
  </>
);

/** Indicates that the value can be pressed. */
const Underline = () => (
  <Svg width={scale(60)} height={1}>
    <Line x2="100%" stroke={colors.whiteText} strokeWidth={2} strokeDasharray="2 2" />
  </Svg>
);

const styles = StyleSheet.create({
  card: { padding: spacing.cardSpacingRegular, borderRadius: borderRadii.cardBorderRadius },
  overStrip: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  items: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.spacing12,
    marginTop: spacing.cardSpacingRegular,
  },
});
