import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Announced } from '#/components/Announced';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useLook } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useTranslations } from '../state/SdkContext';
import { Button } from './Button';
import { renderIcon } from './renderIcon';

export interface MessageProps {
  style?: StyleProp<ViewStyle>;
  image?: ReactNode;
  title?: string;
  description?: string;
  /** In place of the description. */
  errorMessage?: string;
  /** An empty one leaves the button out. */
  buttonLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  testId?: string;
}

/** A page with nothing but a message, for failures and for what is empty. */
export function Message({
  style,
  image,
  title,
  description,
  errorMessage,
  buttonLabel,
  onPress,
  disabled,
  testId = TestID.message,
}: MessageProps) {
  const translate = useTranslations();
  const { theme, scale } = useLook();
  const label = buttonLabel ?? translate('retry');
  const heading = title ?? translate('apiErrorTitle');
  const text = errorMessage || (description ?? translate('apiErrorDesc'));
  return (
    <Box flex={1} backgroundColor="SHADES.DEFAULT" style={style}>
      <ScrollView contentContainerStyle={styles.content}>
        {image ?? renderIcon(theme.dark, 'Failure')}
        <Announced
          words={`${heading} ${text}`}
          style={{ gap: scale(8), marginTop: scale(32), paddingHorizontal: scale(20) }}
        >
          <Text font="semibold" size="h5" align="center" {...getTestIdProps(`${testId}_title`)}>
            {heading}
          </Text>
          <Text size="xsmall" color="NEUTRAL.700" align="center" {...getTestIdProps(`${testId}_description`)}>
            {text}
          </Text>
        </Announced>
      </ScrollView>
      {label !== '' && (
        <Button
          label={label}
          onPress={onPress}
          disabled={disabled}
          testID={`${testId}_button`}
          style={{ width: scale(320), marginVertical: scale(20), borderRadius: scale(11) }}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
