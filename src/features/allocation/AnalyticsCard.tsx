/*
 * Provides the common frame for analytics views: a header row, a separator, and whatever content
 * the caller passes in. It holds no state and formats nothing, so texts must arrive translated.
 * Optional parts are left out of the layout when they aren't given.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/layout/separators';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import type { ColorName } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

const ids = testIds.dashboardFlow.analyticsTab;

interface AnalyticsCardProps {
  Icon: ComponentType<SvgProps>;
  title: string;
  titleColor?: ColorName;
  /**
   * The test ID of the title. It comes from the caller because different views share this frame.
   */
  titleKey: string;
  /** Follows the title in a smaller font. */
  note?: string;
  /**
   * Its test ID is fixed, unlike the title's, so all cards with a subtitle have the same one.
   */
  subTitle?: string;
  /** Shown in the upper right corner. */
  aside?: ReactNode;
  /**
   * Comes after the card's own style and wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One view of what the customer's funds hold. */
export const AnalyticsCard = ({
  Icon,
  title,
  titleColor = 'primaryText',
  titleKey,
  note,
  subTitle,
  aside,
  style,
  children,
}: AnalyticsCardProps) => (
  <Box style={[styles.card, style]}>
    <Box style={styles.header}>
      <Icon width={scale(24)} height={scale(24)} />
      <Box flex={1}>
        <Text accessibilityRole="header" variant="text14SB" color={titleColor} {...testID(titleKey)}>
          {title}
          {note && (
            <Text variant="text12" color="darkGrayText">
              {` ${note}`}
            </Text>
          )}
        </Text>
        {Boolean(subTitle) && (
          <Text
            variant="text10"
            color="darkGrayText"
            {...testID(ids.dashboard_flow_analytics_accordion_overall_category_allocation_subtitle)}
          >
            {subTitle}
          </Text>
        )}
      </Box>
      {aside}
    </Box>
    <Separator marginVertical="spacing14" />
    {children}
  </Box>
);

/**
 * The title's box takes the space left by the icon, which keeps the aside at the right edge even
 * if the title is short.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    marginHorizontal: spacing.spacing20,
    marginVertical: scale(10),
    padding: spacing.spacing14,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
});
