import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { MessageText } from '#/components/packages/MessageText';
import { useControlSize, useSdkTheme } from '#/components/packages/theme';
import { ScrollView } from '#/platform/lists';
import { TestID } from '../settings/testIds';
import { useTranslations } from '../state/SdkContext';
import { Button } from './Button';
import { renderIcon } from './renderIcon';

export interface MessageProps {
  style?: StyleProp<ViewStyle>;
  image?: ReactNode;
  title?: string;
  description?: string;
  /** Replaces the description. */
  errorMessage?: string;
  /** If it is empty, there is no button. */
  buttonLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  testId?: string;
}

/** A page with nothing but a message, for failures and empty lists. */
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
  const { theme, scale } = useSdkTheme();
  const width = useControlSize(320);
  const label = buttonLabel ?? translate('retry');
  return (
    <Box flex={1} backgroundColor="SHADES.DEFAULT" style={style}>
      <ScrollView contentContainerStyle={styles.content}>
        {image ?? renderIcon(theme.dark, 'Failure')}
        <MessageText
          title={title ?? translate('apiErrorTitle')}
          description={errorMessage || (description ?? translate('apiErrorDesc'))}
          testId={testId}
          style={{ marginTop: scale(32) }}
        />
      </ScrollView>
      {label !== '' && (
        <Button
          label={label}
          onPress={onPress}
          disabled={disabled}
          testID={`${testId}_button`}
          style={{ width, maxWidth: '90%', marginVertical: scale(20), borderRadius: scale(11) }}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
