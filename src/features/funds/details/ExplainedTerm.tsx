import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';

/** The heading and text of a sheet, and the test identifiers for them and for its button. */
export type Explanation = [
  title: TextKey,
  text: TextKey,
  ids?: readonly [title: string, text: string, button: string],
];

interface ExplainedTermProps {
  /** Without it, the term can't be pressed. */
  explanation?: Explanation;
  /** The term. */
  children: ReactNode;
  /** Shown below the term. It can be pressed too. */
  value?: ReactNode;
  testIdKey?: string;
  iconTestKey?: string;
}

/** A technical term. A press explains it. */
export function ExplainedTerm({ explanation, children, value, testIdKey, iconTestKey }: ExplainedTermProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const [title, text, ids = []] = explanation ?? [];
  const [titleKey, descKey, buttonKey] = ids;
  return (
    <>
      <TouchableOpacity
        accessibilityRole={explanation && 'button'}
        disabled={!explanation}
        onPress={() => setIsOpen(true)}
        {...testID(explanation && testIdKey && `${testIdKey}-btn`)}
      >
        <Box style={styles.term}>
          {children}
          {explanation && (
            <Box {...testID(iconTestKey ?? (testIdKey && `${testIdKey}-icon`))}>
              <FontIcon name="info-circle" type="light" size={14} color={colors.greyText} />
            </Box>
          )}
        </Box>
        {value}
      </TouchableOpacity>
      {title && text && (
        <LazyMount isOpen={isOpen}>
          {() => (
            <ExpenseRatiomodal
              isVisible={isOpen}
              onClose={close}
              title={t(title)}
              des={t(text)}
              titleKey={titleKey}
              descKey={descKey}
              buttonKey={buttonKey}
              isVisibileModalOverlyTitle
            />
          )}
        </LazyMount>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  term: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing4 },
});
