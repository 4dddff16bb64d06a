import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { ProgressBar } from '../charts/ProgressBar';
import FontIcon from '../pictures/FontIcon';
import type { GlyphName } from '../pictures/glyphs';
import { Text } from '../Text';
import testID from '../testID';
import { type ColorName, colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';
import { handleBack } from './handleBack';
import { useBackButton } from './useBackButton';

export interface PageNavBarProps {
  background?: ColorName;
  color?: ColorName;
  headerStyle?: StyleProp<ViewStyle>;
  showBackButton?: boolean;
  onBackPress?: () => void;
  /** Back always leads to the home tab. */
  navToHome?: boolean;
  /** Back does nothing. */
  disable?: boolean;
  prefix?: ReactNode;
  title?: ReactNode;
  children?: ReactNode;
  titlePrefix?: boolean;
  showInfoIcon?: boolean;
  openModel?: () => void;
  suffix?: ReactNode;
  suffixStyle?: StyleProp<ViewStyle>;
  suffixTestIdKey?: object;
  keyName?: string;
  hideStatusBar?: boolean;
  showBorderBottom?: boolean;
  showProgress?: boolean;
  progressInPercent?: number;
  bigHeaderStyle?: StyleProp<ViewStyle>;
  isFlexRequired?: boolean;
}

/** The top bar of a journey's screens. It decides what Back does, both the arrow's and the phone's. */
export function PageNavBar({
  background = 'mainBackground',
  color = 'primaryText',
  headerStyle,
  showBackButton = true,
  onBackPress,
  navToHome,
  disable,
  prefix,
  title,
  children,
  titlePrefix,
  showInfoIcon,
  openModel,
  suffix,
  suffixStyle,
  suffixTestIdKey,
  keyName,
  hideStatusBar,
  showBorderBottom,
  showProgress,
  progressInPercent,
  bigHeaderStyle,
  isFlexRequired = true,
}: PageNavBarProps) {
  const { t } = useTranslation();
  const back = () => disable || handleBack({ navToHome, onBackPress });
  useBackButton(back);
  return (
    <>
      <FocusAwareStatusBar
        background={background}
        hideStatusBar={hideStatusBar}
        // White text on a transparent bar means that there is something dark below it.
        barStyle={color === 'whiteText' ? 'light-content' : undefined}
      />
      <Box
        flexDirection="row"
        alignItems="center"
        backgroundColor={background}
        paddingHorizontal="spacing16"
        borderColor="cardBorderColor"
        minHeight={60}
        borderBottomWidth={showBorderBottom ? 1 : 0}
        style={headerStyle}
      >
        <Box flexDirection="row" alignItems="center">
          {showBackButton && (
            <PageNavBarIconButton
              icon="arrow-left"
              onPress={back}
              color={color}
              disable={disable}
              keyName={keyName}
            />
          )}
          {prefix}
        </Box>
        <Box
          flex={isFlexRequired ? 1 : undefined}
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          paddingHorizontal="spacing15"
        >
          {titlePrefix && (
            <Box paddingRight="spacing6">
              <FontIcon name="tags" type="light" size={scale(18)} color={colors[color]} />
            </Box>
          )}
          {title ? <PageNavBarTitle color={color}>{title}</PageNavBarTitle> : children}
          {showInfoIcon && (
            <Box paddingLeft="spacing4">
              <FontIcon
                name="info-circle"
                size={scale(15)}
                color={colors.greyText}
                onPress={openModel}
                accessibilityLabel={t('common.know_more')}
              />
            </Box>
          )}
        </Box>
        <Box style={[styles.suffix, suffixStyle]} {...suffixTestIdKey}>
          {suffix}
        </Box>
      </Box>
      {bigHeaderStyle && <Box style={bigHeaderStyle} />}
      {showProgress && (
        <ProgressBar
          label={typeof title === 'string' ? title : undefined}
          progress={progressInPercent || 10}
        />
      )}
    </>
  );
}

interface PageNavBarTitleProps {
  children?: ReactNode;
  color?: ColorName;
  size?: boolean;
}

export function PageNavBarTitle({ children, color = 'primaryText', size }: PageNavBarTitleProps) {
  return (
    <Text
      accessibilityRole="header"
      variant={size ? 'text16SemiBold' : 'text14SemiBold'}
      color={color}
      textAlign="center"
      numberOfLines={2}
      ellipsizeMode="tail"
    >
      {children}
    </Text>
  );
}

interface PageNavBarIconButtonProps {
  icon: GlyphName;
  onPress?: () => void;
  color?: ColorName;
  disable?: boolean;
  keyName?: string;
}

export function PageNavBarIconButton({
  icon,
  onPress,
  color = 'primaryText',
  disable,
  keyName,
}: PageNavBarIconButtonProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('otp_authentication.go_back')}
      disabled={disable}
      hitSlop={10}
      onPress={onPress}
      style={[styles.iconButton, disable && styles.disabled]}
      {...testID(keyName ?? 'back_button_key')}
    >
      <FontIcon name={icon} type="light" size={20} color={colors[color]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  iconButton: { padding: scale(5) },
  disabled: { opacity: 0.4 },
  suffix: { width: scale(30), paddingHorizontal: scale(5), alignItems: 'flex-end' },
});
