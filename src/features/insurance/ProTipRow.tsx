import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

/** A tip that the customer can expand. */
export function ProTipRow({ tipText }: { tipText: string }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box gap={12} paddingHorizontal="pageSpacing">
      <CollapsibleHeading
        isOpen={isOpen}
        color="whiteText"
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text variant="text14SB" color="whiteText">
          {t(isOpen ? 'insurance.hide_pro_tip' : 'insurance.show_pro_tip')}
        </Text>
      </CollapsibleHeading>
      {isOpen && (
        <Box style={styles.tip}>
          <FontIcon name="lightbulb" type="solid" size={20} color={colors.starYellow} />
          <Text variant="text14" color="primaryText" flex={1}>
            {tipText}
          </Text>
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'center' },
  tip: {
    flexDirection: 'row',
    gap: spacing.spacing12,
    padding: spacing.spacing16,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.mainBackground,
  },
});
