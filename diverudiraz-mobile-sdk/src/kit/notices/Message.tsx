/*
 * Lays out a full-area message with an optional picture, a title, a description and up to two
 * buttons. Texts that the caller omits fall back to the general error texts, so a bare Message
 * with only a button already reads as a failure. The picture and text scroll, but the buttons
 * stand outside the scroll view and stay in view however long the text is.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { MessageText } from '#/components/packages/MessageText';
import { useSdkTheme } from '#/components/packages/theme';
import { ScrollView } from '#/platform/lists';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Button } from '../buttons/Button';
import { getIcons } from '../icons';

interface MessageProps {
  title?: string;
  description?: string;
  /** Left out: the picture for an error. Null: no picture. */
  image?: ReactNode;
  /** Without one there is no button. */
  buttonLabel?: string;
  onPress?: () => void;
  /** Adds a second button, "Go Back". */
  onBack?: () => void;
  /**
   * Like loading, this reaches only the main button; the one for going back stays usable
   * meanwhile.
   */
  disabled?: boolean;
  loading?: boolean;
  /**
   * Also the stem for the buttons' ids, which add _button and _back to it.
   */
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** Fills its container with a message: what went wrong, or that there is nothing. */
export function Message({
  title,
  description,
  image,
  buttonLabel,
  onPress,
  onBack,
  disabled,
  loading,
  testId = TestID.message,
  style,
}: MessageProps) {
  const texts = useTranslations();
  const { colors, dark } = useSdkTheme().theme;
  const { Failure } = getIcons(dark);
  return (
    <Box flex={1} backgroundColor="SHADES.DEFAULT" style={style} {...getTestIdProps(testId)}>
      <ScrollView contentContainerStyle={styles.content}>
        {image === undefined ? <Failure /> : image}
        <MessageText
          title={title ?? texts.apiErrorTitle}
          description={description ?? texts.apiErrorDesc}
          testId={testId}
          style={styles.text}
        />
      </ScrollView>
      {buttonLabel && (
        <Button
          label={buttonLabel}
          onPress={onPress}
          disabled={disabled}
          loading={loading}
          testID={`${testId}_button`}
          style={styles.button}
          buttonTextStyle={styles.label}
        />
      )}
      {onBack && (
        <Button
          label={texts.goBack}
          onPress={onBack}
          testID={`${testId}_back`}
          style={[styles.button, { backgroundColor: colors.SHADES.DEFAULT }]}
          buttonTextStyle={{ color: colors.PRIMARY.DEFAULT }}
        />
      )}
    </Box>
  );
}

/**
 * Growing the content to the full height centres a short message, while a long one can still
 * scroll. The buttons are 320 wide until 90% of the container is less: in a container of 340 they
 * shrink to 306.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  text: { marginTop: 20 },
  button: { width: 320, maxWidth: '90%', marginBottom: 20, borderRadius: 11, paddingVertical: 12 },
  label: { color: '#FFFFFF' },
});
