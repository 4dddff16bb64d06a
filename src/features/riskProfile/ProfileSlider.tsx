import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { RangeSlider } from '#/components/global/fields/RangeSlider';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import type { RiskProfile } from '#/core/types';
import { restPositionOf, SLIDER, sliderValueAfter } from './rules';

interface ProfileSliderProps {
  profiles: RiskProfile[];
  centred: number;
  /** The customer's current profile. */
  current?: RiskProfile;
  value: number;
  onChange: (value: number) => void;
  onPressLabel: (card: number) => void;
}

/** A slider from the most cautious profile to the boldest. The carousel follows it. */
export function ProfileSlider({
  profiles,
  centred,
  current,
  value,
  onChange,
  onPressLabel,
}: ProfileSliderProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.block}>
      <RangeSlider
        color="primary"
        accessibilityLabel={t('risk_profile.investment_profile')}
        minimumValue={SLIDER.min}
        maximumValue={SLIDER.max}
        step={1}
        value={value}
        valueText={profiles[centred]?.name ?? ''}
        onValueChange={dragged => onChange(sliderValueAfter(value, dragged))}
        minimumTrackTintColor={colors.riskBorder}
        maximumTrackTintColor={colors.riskBorder}
      />
      {profiles.map((profile, card) => (
        <SliderLabel
          key={profile.id}
          name={profile.name}
          card={card}
          isSelected={card === centred}
          isCurrentProfile={profile === current}
          onPress={() => onPressLabel(card)}
        />
      ))}
    </Box>
  );
}

interface SliderLabelProps {
  name?: string;
  card: number;
  isSelected: boolean;
  isCurrentProfile: boolean;
  onPress: () => void;
}

/** A label below its position on the slider. When the thumb is there, the label moves above it. */
function SliderLabel({ name, card, isSelected, isCurrentProfile, onPress }: SliderLabelProps) {
  const { t } = useTranslation();
  const position = (restPositionOf(card) - SLIDER.min) / (SLIDER.max - SLIDER.min);
  const width = isSelected ? SELECTED_WIDTH : WIDTH;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onPress}
      style={[
        isSelected ? styles.selected : styles.label,
        { left: `${position * 100}%`, width, marginLeft: -width / 2 },
      ]}
    >
      {!isSelected && <Box style={styles.tick} />}
      <Text
        variant={isSelected ? 'text10SB' : 'text10N'}
        color={isSelected ? 'primaryBg' : 'greyText'}
        textAlign="center"
        {...testID(`${name}set_risk_profile`)}
      >
        {name}
      </Text>
      {isCurrentProfile && !isSelected && (
        <Text variant="text10SB" color="primaryBg" textAlign="center">
          {t('risk_profile.select_your_risk_profile.current_profile')}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const WIDTH = scale(76);
const SELECTED_WIDTH = scale(200);

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: '90%', marginTop: scale(50), marginBottom: scale(70) },
  label: { position: 'absolute', top: scale(28), alignItems: 'center' },
  selected: { position: 'absolute', bottom: scale(44), alignItems: 'center' },
  tick: { width: scale(2), height: scale(8), marginBottom: scale(15), backgroundColor: colors.primaryBg },
});
