/*
 * Draws the heading row over a group of accounts: a label with an info icon inside a tooltip
 * wrapper, and a text link at the other end. The caller's `count` decides whether the link exists,
 * and pressing it hands `type` back through `onPress`. While `loading` is set, two grey bars take
 * the place of the row, laid out by the same FRAME.
 */
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { ToolTipWrapper } from '../sheets/ToolTipWrapper';

interface AssetTitleViewProps {
  /** The class that is passed to `onPress`. */
  type?: string;
  /**
   * Also serves as the test ID of the text, so a changed label changes what UI tests look for.
   */
  label?: string;
  /** Without accounts there is no link to add more. */
  count?: number;
  onPress?: (type: string) => void;
  loading?: boolean;
  noTooltip?: boolean;
  tooltipDesc?: string;
  testId?: string;
}

/**
 * Shared by the title and its skeleton, so spacing and margins stay the same when loading ends.
 * `as const` keeps values such as 'row' as literal types instead of widening them to string.
 */
const FRAME = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 12,
  marginTop: 36,
  marginBottom: 20,
} as const;

/** The title over a class of accounts. */
export function AssetTitleView({
  type = '',
  label = '',
  count = 0,
  onPress,
  loading,
  noTooltip,
  tooltipDesc,
  testId = TestID.assetTitle,
}: AssetTitleViewProps) {
  const { addNew } = useTranslations();
  const { PRIMARY } = useSdkTheme().theme.colors;
  const { info: InfoIcon } = getIcons();
  // Returns only after the hooks above, because React needs the same hooks in the same order on
  // every render.
  if (loading) return <AssetTitleViewShimmer />;
  return (
    <Box {...FRAME}>
      <Box flexShrink={1}>
        <ToolTipWrapper placement="top" noTooltip={noTooltip} description={tooltipDesc}>
          <Box flexDirection="row" alignItems="center" gap={8}>
            <Text
              font="semibold"
              size="medium"
              style={{ flexShrink: 1, textTransform: 'capitalize' }}
              {...getTestIdProps(label)}
            >
              {label}
            </Text>
            <InfoIcon width={16} height={16} />
          </Box>
        </ToolTipWrapper>
      </Box>
      {count > 0 && (
        <Pressable
          accessibilityRole="button"
          android_ripple={{ color: PRIMARY[100] }}
          hitSlop={12}
          onPress={() => onPress?.(type)}
          {...getTestIdProps(testId)}
        >
          <Text font="semibold" size="xsmall" color="PRIMARY.500" {...getTestIdProps(TestID.seeAllTitle)}>
            {addNew}
          </Text>
        </Pressable>
      )}
    </Box>
  );
}

const AssetTitleViewShimmer = () => (
  <Box {...FRAME}>
    <Box width={186} height={20} borderRadius={16} backgroundColor="NEUTRAL.100" />
    <Box width={47} height={20} borderRadius={16} backgroundColor="NEUTRAL.100" />
  </Box>
);
