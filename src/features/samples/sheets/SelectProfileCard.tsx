import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { lineWidth, scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';

export interface LifeStage {
  key: string;
  title: TextKey;
  Icon: ComponentType<SvgProps>;
  userLabel: string;
  ruppeLabel: string;
}

interface SelectProfileCardProps {
  selectList: LifeStage[];
  selectedKey: string;
  onPress: (key: string) => void;
}

/** Life stages to choose from, one per row. */
export function SelectProfileCard({ selectList, selectedKey, onPress }: SelectProfileCardProps) {
  const { t } = useTranslation();
  return (
    <Box gap={scale(12)} width="100%">
      {selectList.map(({ key, title, Icon, userLabel, ruppeLabel }) => (
        <TouchableOpacity
          key={key}
          accessibilityRole="radio"
          aria-checked={key === selectedKey}
          onPress={() => onPress(key)}
          style={[styles.card, key === selectedKey && styles.selected]}
        >
          <Icon />
          <Box width="50%">
            <Text variant="text12SB" color="primaryText">
              {t(title)}
            </Text>
            {(
              [
                ['user', userLabel],
                ['rupee-sign', ruppeLabel],
              ] as const
            ).map(([glyph, label]) => (
              <Box key={glyph} flexDirection="row" alignItems="center" gap={scale(6)} marginTop="spacing6">
                <FontIcon name={glyph} size={scale(10)} color={colors.primaryText} />
                <Text variant="text10" color="primaryText">
                  {label}
                </Text>
              </Box>
            ))}
          </Box>
        </TouchableOpacity>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: scale(12),
    borderWidth: lineWidth,
    borderRadius: borderRadii.cardBorderRadius,
    borderColor: colors.cardBorderColor,
  },
  selected: { borderColor: colors.primaryColor },
});
