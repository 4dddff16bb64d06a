import { StyleSheet } from 'react-native';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import type { PrmErrorMessage } from '#/core/events';
import { SuspiciousActivityIcon } from '#/icons';
import { openUrl } from '#/platform/urls';

interface PrmSheetProps {
  message: PrmErrorMessage;
  isVisible: boolean;
  onLeave: () => void;
}

/** Why the bank has stopped a request, and whom to write to. */
export function PrmSheet({ message, isVisible, onLeave }: PrmSheetProps) {
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      onClose={onLeave}
      headerIcon={<SuspiciousActivityIcon />}
      title={message.title}
      titleStyle={styles.title}
      body={
        <>
          <Text variant="text12Medium" color="primaryText" style={styles.text}>
            {message.description}
          </Text>
          <ClickableText
            variant="text12"
            color="primaryColor"
            style={[styles.text, styles.address]}
            onPress={() => openUrl(`mailto:${message.bodyMessage}`)}
          >
            {message.bodyMessage}
          </ClickableText>
        </>
      }
      onPress={onLeave}
      // The stopped request may have been the sign-in.
      showWhileLocked
      // Whatever was open belongs to the request: its code, its confirmation.
      isUrgent
    />
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(16), textAlign: 'left', fontSize: scale(18), lineHeight: scale(24) },
  text: { lineHeight: scale(24) },
  address: { textDecorationLine: 'underline' },
});
