import { type ComponentRef, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { isCovered } from '#/components/global/sheets/isCovered';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { after } from '#/core/clock';
import type { RiskProfile } from '#/core/types';
import { ConservativeRiskIcon, SvgText } from '#/icons';
import { ScrollView } from '#/platform/lists';
import { useWindowSize } from '#/platform/window';

interface ProfileCarouselProps {
  profiles: RiskProfile[];
  /** The index of the card in the middle. */
  centred: number;
  onCentre: (card: number) => void;
  chosen?: RiskProfile;
  onChoose: (profile: RiskProfile) => void;
}

const CARD_SHARE = 0.75;
/** The carousel counts as still after this time without a move. */
const SCROLL_END_DELAY = 120;

/** A carousel with a card for each profile. A swipe moves it, a tap chooses a profile. */
export function ProfileCarousel({ profiles, centred, onCentre, chosen, onChoose }: ProfileCarouselProps) {
  const { width } = useWindowSize();
  const cardWidth = Math.round(width * CARD_SHARE);
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const lastCentred = useRef<number>(undefined);
  const cancelScrollEnd = useRef(() => {});

  useEffect(() => {
    if (centred === lastCentred.current) return;
    row.current?.scrollTo({ x: centred * cardWidth, animated: lastCentred.current !== undefined });
    lastCentred.current = centred;
  }, [centred, cardWidth]);
  useEffect(() => () => cancelScrollEnd.current(), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCovered(nativeEvent)) return;
    const card = Math.round(nativeEvent.contentOffset.x / cardWidth);
    cancelScrollEnd.current();
    cancelScrollEnd.current = after(SCROLL_END_DELAY, () => {
      if (card === lastCentred.current) return;
      lastCentred.current = card;
      onCentre(card);
    });
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={cardWidth}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={[styles.row, BROWSER_SNAPS]}
      contentContainerStyle={{ paddingHorizontal: (width - cardWidth) / 2 }}
    >
      {profiles.map((profile, index) => (
        <CarouselItem
          key={profile.id}
          profile={profile}
          index={index}
          width={cardWidth}
          isSelected={profile === chosen}
          onPress={() => onChoose(profile)}
        />
      ))}
    </ScrollView>
  );
}

interface CarouselItemProps {
  profile: RiskProfile;
  index: number;
  width: number;
  isSelected: boolean;
  onPress: () => void;
}

function CarouselItem({ profile, index, width, isSelected, onPress }: CarouselItemProps) {
  const { name, description, svg } = profile;
  const size = scale(120);
  const defaultPicture = <ConservativeRiskIcon width={size} height={size} />;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.card, { width: width - GAP }, isSelected && styles.selected, BROWSER_STOPS]}
    >
      <Box style={styles.radio}>
        <RadioButton isChecked={isSelected} />
      </Box>
      {svg ? <SvgText xml={svg} width={size} height={size} fallback={defaultPicture} /> : defaultPicture}
      <Text
        variant="text24SemiBold"
        color="primaryText"
        textAlign="center"
        {...testID(`goal.your_investment_profile_is${index}`)}
      >
        {name}
      </Text>
      <Text
        variant="text12"
        color="greyText"
        textAlign="center"
        style={styles.description}
        {...testID(testIds.riskProfileFlow.setRiskProfile.slider_des + index)}
      >
        {description}
      </Text>
    </TouchableOpacity>
  );
}

const GAP = scale(16);

// Phones stop at each card by `snapToInterval`. A browser needs this style.
const BROWSER_SNAPS = { scrollSnapType: 'x mandatory' } as ViewStyle;
const BROWSER_STOPS = { scrollSnapAlign: 'center' } as ViewStyle;

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: spacing.spacing20 },
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing12,
    marginHorizontal: GAP / 2,
    padding: spacing.spacing16,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: borderRadii.radius16,
  },
  selected: { borderColor: colors.primaryBg, backgroundColor: colors.lightTertiaryPrimary },
  radio: { alignSelf: 'flex-end' },
  description: { height: scale(115) },
});
