/*
 * Renders a band with a heading, an optional date and up to two controls that work independently.
 * The arrow reports to the parent, which owns the open state of the section and passes it back as
 * openAccordion. The text, if infoIcon is set, opens a sheet whose state is kept here.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

interface SectionHeaderProps {
  /**
   * Text that is already translated. It also names the arrow for screen readers.
   */
  text: string;
  /** The date of the figures below. */
  effectiveDate?: string;
  /** The section below is open. The arrow closes it. */
  openAccordion?: boolean;
  /**
   * Called by the arrow only, so it has no effect together with noIcon. A press on the text
   * doesn't reach it.
   */
  onPress?: () => void;
  /**
   * Removes the arrow; the info icon depends on infoIcon alone.
   */
  noIcon?: boolean;
  /** A press on the text explains the returns. */
  infoIcon?: boolean;
}

/** The heading of a part of a page. */
export function SectionHeader({
  text,
  effectiveDate,
  openAccordion = false,
  onPress,
  noIcon = false,
  infoIcon = false,
}: SectionHeaderProps) {
  const { t } = useTranslation();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Starts with a space because it follows the heading directly within one Text. With no date it
  // is undefined, which React renders as nothing, so no empty brackets appear.
  const date = effectiveDate && ` (${t('fund_details.as_of_date')} ${effectiveDate})`;
  // Without infoIcon the touchable is disabled and announced as a header, not as a button that
  // does nothing. Both the sheet's button and its own closing lead to the same reset of
  // isInfoOpen.
  return (
    <Box style={styles.band}>
      <TouchableOpacity
        accessibilityRole={infoIcon ? 'button' : 'header'}
        disabled={!infoIcon}
        onPress={() => setIsInfoOpen(true)}
        style={styles.text}
      >
        <Text variant="text14SB" color="primaryText" flexShrink={1}>
          {text}
          {date}
        </Text>
        {infoIcon && <InfoIcon color={colors.primaryColor} width={scale(16)} height={scale(16)} />}
      </TouchableOpacity>
      {!noIcon && (
        <CollapsibleHeading
          isOpen={openAccordion}
          color="primaryText"
          accessibilityLabel={text}
          onPress={onPress}
        />
      )}
      <LazyMount isOpen={isInfoOpen}>
        {() => (
          <BottomModalWithSingleButton
            isVisible={isInfoOpen}
            title={t('fund_details.return_exit_modal')}
            onPress={() => setIsInfoOpen(false)}
            onClose={() => setIsInfoOpen(false)}
          />
        )}
      </LazyMount>
    </Box>
  );
}

/**
 * `flex: 1` on the text takes the space that is left, which keeps the arrow at the far end and
 * lets a long heading wrap before it.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing8,
    paddingHorizontal: spacing.spacing16,
    paddingVertical: spacing.spacing12,
    backgroundColor: colors.balanceBlueBox,
  },
  text: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing6 },
});
