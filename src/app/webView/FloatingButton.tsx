import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';

/** A round button. The first press shows its label, the second one runs its action. */
export function FloatingButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const press = () => {
    setIsOpen(!isOpen);
    if (isOpen) onPress();
  };
  return (
    <Animated.View style={[styles.button, isOpen && styles.open]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.open_account')}
        aria-expanded={isOpen}
        onPress={press}
        style={styles.content}
        {...testID(testIds.homeScreen.open_account)}
      >
        <FontIcon name="user-plus" type="regular" size={scale(24)} color={colors.whiteText} />
        {isOpen && (
          <Text variant="text16SB" color="whiteText" numberOfLines={2} flexShrink={1}>
            {t('common.open_account')}
          </Text>
        )}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 50,
    width: 60,
    height: 60,
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: colors.primaryColor,
    transitionProperty: ['width', 'borderRadius'],
    transitionDuration: 400,
  } as object, // The types of StyleSheet have no transitions.
  open: { width: scale(190), borderRadius: 10, paddingHorizontal: 12 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
});
