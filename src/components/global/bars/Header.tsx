import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pop } from '#/core/navigation/navigation';
import { ScreenStatusBar } from '../../ScreenStatusBar';
import { Box } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { Text } from '../Text';
import { type ColorName, colors } from '../theme/colors';
import { scale } from '../theme/scale';
import type { TextVariant } from '../theme/textVariants';
import { defaultTheme } from '../theme/theme';

interface HeaderProps {
  color?: ColorName;
  title?: ReactNode;
  size?: TextVariant;
  txtColor?: ColorName;
  /** If set, the header has a back arrow. */
  navigation?: unknown;
  iconColor?: string;
  headerStyle?: StyleProp<ViewStyle>;
}

/** A plain coloured header. */
export function Header({
  color = 'mainBackground',
  title,
  size = 'text16SB',
  txtColor = 'mainBackground',
  navigation,
  iconColor = colors.mainBackground,
  headerStyle,
}: HeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const barStyle = defaultTheme.statusBarStyle[color];
  return (
    <Box backgroundColor={color} style={[{ paddingTop: top }, headerStyle]}>
      {barStyle && <ScreenStatusBar barStyle={barStyle} />}
      {Boolean(navigation || title) && (
        <Box style={styles.row}>
          <Box flex={0.1}>
            {Boolean(navigation) && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={t('otp_authentication.go_back')}
                hitSlop={10}
                onPress={() => pop()}
                style={styles.arrow}
              >
                <FontIcon name="arrow-left" size={20} color={iconColor} />
              </TouchableOpacity>
            )}
          </Box>
          <Box flex={0.8} alignItems="center">
            <Text accessibilityRole="header" variant={size} color={txtColor} numberOfLines={1}>
              {title}
            </Text>
          </Box>
          <Box flex={0.1} />
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 10 },
  arrow: { alignSelf: 'flex-start', padding: scale(5) },
});
