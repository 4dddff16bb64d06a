/*
 * Draws a choice as a card whose whole surface can be pressed, with a radio button that does the
 * same. The card keeps no selection of its own: a press reports the id, and the parent answers
 * with a new `selected`.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { getFontScale } from '#/components/packages/fontScale';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { Label } from './Label';
import { RadioButton } from './RadioButton';
import { renderIcon } from './renderIcon';

interface AccountTypeCardProps {
  id?: string;
  title?: string;
  description?: string;
  /** The name of an icon. */
  icon?: string;
  selected?: boolean;
  disabled?: boolean;
  /** Stands on the card's upper edge. */
  label?: string;
  onPress?: (id: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Grows with the phone's font size. */
const LABEL_HEIGHT = 20;

/** A kind of account to choose. */
export function AccountTypeCard({
  id = '',
  title = '',
  description = '',
  icon,
  selected = false,
  disabled = false,
  label,
  onPress,
  style,
}: AccountTypeCardProps) {
  const { theme, scale } = useSdkTheme();
  const { PRIMARY, NEUTRAL, SHADES } = theme.colors;
  // Shared by the card and its radio button. The card is hidden from screen readers and the tab
  // order, so the radio button, labelled with the title, must be able to do everything the card
  // does.
  const choose = () => onPress?.(id);
  const padding = scale(16);
  // How far the label reaches into the card: it starts 8 units above the edge. With `scale`
  // leaving sizes unchanged, a font scale of 1 gives 12, so the padding of 16 is enough; a font
  // scale of 2 gives 32, which becomes the top padding and keeps the label off the title.
  const labelEnd = LABEL_HEIGHT * getFontScale() - scale(8);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={choose}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: scale(12),
          padding,
          paddingTop: label === undefined ? padding : Math.max(padding, labelEnd),
          borderRadius: scale(12),
          borderWidth: scale(1),
          borderColor: selected ? PRIMARY[500] : NEUTRAL[300],
          backgroundColor: selected ? PRIMARY[50] : SHADES.DEFAULT,
        },
        style,
      ]}
    >
      {renderIcon(theme.dark, icon)}
      <Box flex={1}>
        <Text font="semibold" size="medium">
          {title}
        </Text>
        <Text size="xsmall">{description}</Text>
      </Box>
      <RadioButton active={selected} disabled={disabled} onPress={choose} accessibilityLabel={title} />
      {label !== undefined && (
        <Label
          text={label}
          color="SUCCESS.500"
          textColor="SHADES.WHITE_00"
          style={{ position: 'absolute', top: scale(-8), left: scale(16) }}
        />
      )}
    </Pressable>
  );
}
