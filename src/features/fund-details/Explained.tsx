/*
 * Makes a term, with an optional value below it, one pressable area that opens a sheet with an
 * explanation. The term and value are rendered as the caller styled them, while the explanation
 * comes as translation keys that are resolved here. A press sets isOpen, WhenOpened gets it with a
 * function that builds the sheet, and `close` resets it.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/FontIcon';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n';

interface ExplainedProps {
  /** A sheet's heading and text. Without it there is nothing to press. */
  explanation?: [TextKey, TextKey];
  /** The term. */
  children: ReactNode;
  /** Stands below the term, and can be pressed as well. */
  value?: ReactNode;
}

/** A term that few people know: a press explains it. */
export function Explained({ explanation, children, value }: ExplainedProps) {
  const { t } = useTranslation();
  // Local to each term, so neither the parent nor other terms need to know which sheet is open.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // The fragment adds no box of its own, so the touchable lies directly in the caller's layout.
  // Only the term shares a row with the icon; the value follows under that row but inside the
  // touchable, which is why it reacts to a press too.
  return (
    <>
      <TouchableOpacity
        accessibilityRole={explanation && 'button'}
        disabled={!explanation}
        onPress={() => setIsOpen(true)}
      >
        <Box style={styles.term}>
          {children}
          {explanation && <FontIcon name="info-circle" type="light" size={14} color={colors.greyText} />}
        </Box>
        {value}
      </TouchableOpacity>
      {explanation && (
        <WhenOpened isOpen={isOpen}>
          {() => (
            <ExpenseRatiomodal
              isVisible={isOpen}
              onClose={close}
              title={t(explanation[0])}
              des={t(explanation[1])}
              isVisibileModalOverlyTitle
            />
          )}
        </WhenOpened>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  term: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing4 },
});
