/*
 * Lays out a status on the left and an optional link on the right, below a separator. The left
 * side combines an icon, a text and a tooltip, each drawn if given. The link sits in a live
 * region, so that `linkProgress` reaches screen readers as it changes, while the visible text and
 * icon stay under the caller's control.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LiveRegion } from '#/components/LiveRegion';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getIcons } from '../icons';
import { Separator } from '../lists/Separator';
import { ToolTipWrapper } from '../sheets/ToolTipWrapper';

interface ConsentStatusBarProps {
  statusText?: string;
  /**
   * A ready element, drawn as it is, so the caller sets its size and colour.
   */
  leftIcon?: ReactNode;
  /** Explains the status, in a tooltip behind an "i". */
  tooltip?: string;
  /**
   * The link is drawn if this or `rightIcon` is given. With just an icon, pass `linkLabel`,
   * because the label otherwise falls back to this text and would be undefined.
   */
  linkText?: string;
  rightIcon?: ReactNode;
  onLinkPress?: () => void;
  /** The accessible label of a link without text. */
  linkLabel?: string;
  /** What the link is currently doing. Screen readers announce it immediately, and read it instead of `linkLabel`. */
  linkProgress?: string;
  hideSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One line about an account's consent and data, with a link to act on it. */
export function ConsentStatusBar({
  statusText,
  leftIcon,
  tooltip,
  linkText,
  rightIcon,
  onLinkPress,
  linkLabel = linkText,
  linkProgress,
  hideSeparator = false,
  style,
}: ConsentStatusBarProps) {
  const { info: InfoIcon } = getIcons();
  // `linkProgress` must be undefined, not empty, while nothing is going on: an empty string passes
  // both `??` and `!== undefined`, so it would replace the label and mark the link as busy.
  return (
    <Box style={style}>
      {!hideSeparator && <Separator style={{ marginBottom: 8 }} />}
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={8}>
        <Box flexDirection="row" alignItems="center" flexShrink={1} gap={8}>
          {leftIcon}
          {statusText && (
            <Box flexShrink={1}>
              <Text size="xsmall" color="NEUTRAL.500">
                {statusText}
              </Text>
            </Box>
          )}
          {tooltip && (
            <ToolTipWrapper label="More about this" description={tooltip}>
              <InfoIcon width={16} height={16} />
            </ToolTipWrapper>
          )}
        </Box>
        {(linkText || rightIcon) && (
          <LiveRegion announcement={linkProgress}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={linkProgress ?? linkLabel}
              aria-busy={linkProgress !== undefined}
              hitSlop={12}
              onPress={onLinkPress}
              style={styles.link}
            >
              {linkText && (
                <Text font="semibold" size="xsmall" color="PRIMARY.500">
                  {linkText}
                </Text>
              )}
              {rightIcon}
            </Pressable>
          </LiveRegion>
        )}
      </Box>
    </Box>
  );
}

/**
 * The link is a small line of text, so `hitSlop` widens its touch area by 12 on each side without
 * changing the layout.
 */
const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
