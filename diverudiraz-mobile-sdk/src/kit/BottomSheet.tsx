import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../settings/testIds';
import { Button } from './Button';
import { GradientBarContainer } from './GradientBarContainer';
import type { IconProps } from './icons';
import { ModalView } from './ModalView';

interface BottomSheetProps {
  visible?: boolean;
  title?: string;
  message?: string;
  /** Stands above the title. */
  icon?: ReactElement<IconProps>;
  imageStyle?: IconProps['style'];
  buttonText?: string;
  buttonPress?: () => void;
  /** The phone's Back, and a tap beside the button. */
  dismiss?: () => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

export function BottomSheet({
  visible = false,
  title = '',
  message = '',
  icon,
  imageStyle,
  buttonText,
  buttonPress,
  dismiss = () => {},
  style,
  testId = TestID.bottomSheet,
}: BottomSheetProps) {
  return (
    <ModalView
      visible={visible}
      dismiss={dismiss}
      testId={testId}
      containerStyle={styles.atBottom}
      style={styles.sheet}
    >
      <GradientBarContainer style={style}>
        <Box padding={20} gap={12}>
          {icon &&
            cloneElement(icon, { width: 80, height: 80, style: [{ alignSelf: 'center' }, imageStyle] })}
          <Text font="semibold" size="h6" align="center" {...getTestIdProps(`${testId}_${TestID.title}`)}>
            {title}
          </Text>
          <Text size="small" align="center" {...getTestIdProps(`${testId}_${TestID.message}`)}>
            {message}
          </Text>
          {buttonText && <Button label={buttonText} onPress={buttonPress} />}
        </Box>
      </GradientBarContainer>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  sheet: { width: '100%', overflow: 'hidden' },
});
