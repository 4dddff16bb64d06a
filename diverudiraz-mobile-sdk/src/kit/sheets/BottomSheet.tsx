import { cloneElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { Button } from '../buttons/Button';
import type { IconProps } from '../icons';
import { Sheet } from './Sheet';

interface BottomSheetProps {
  visible?: boolean;
  title?: string;
  message?: string;
  /** Stands above the title. */
  icon?: ReactElement<IconProps>;
  imageStyle?: IconProps['style'];
  buttonText?: string;
  buttonPress?: () => void;
  /** Called by the phone's Back, and by a tap anywhere but on the button. */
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
    <Sheet visible={visible} dismiss={dismiss} testId={testId} style={style}>
      <Box padding={20} gap={12}>
        {icon && cloneElement(icon, { width: 80, height: 80, style: [{ alignSelf: 'center' }, imageStyle] })}
        <Text font="semibold" size="h6" align="center" {...getTestIdProps(`${testId}_${TestID.title}`)}>
          {title}
        </Text>
        <Text size="small" align="center" {...getTestIdProps(`${testId}_${TestID.message}`)}>
          {message}
        </Text>
        {buttonText && <Button label={buttonText} onPress={buttonPress} />}
      </Box>
    </Sheet>
  );
}
