import { StyleSheet } from 'react-native';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import type { PrmErrorMessage } from '#/core/events';
import { openExternalUrl } from '#/core/navigation/openLink';
import { SuspiciousActivityIcon } from '#/icons';

interface PrmSheetProps {
  message: PrmErrorMessage;
  isVisible: boolean;
  onLeave: () => void;
}

/** Tells the customer that the bank has stopped a request to protect them, and whom to contact. */
export function PrmSheet({ message, isVisible, onLeave }: PrmSheetProps) {
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      onClose={onLeave}
      headerIcon={<SuspiciousActivityIcon />}
      title={message.title}
      titleStyle={styles.title}
      body={
        <Text variant="text12" color="primaryText" style={styles.text}>
          {`${message.description} `}
          {message.bodyMessage && (
            <Text
              variant="text12"
              color="primaryColor"
              onPress={() => openExternalUrl(`mailto:${message.bodyMessage}`)}
              style={[styles.text, styles.address]}
            >
              {message.bodyMessage}
            </Text>
          )}
        </Text>
      }
      onPress={onLeave}
      // The stopped request may have been the sign-in.
      showWhileLocked
      // Other open sheets, such as the code's or the confirmation's, belong to the stopped request.
      isUrgent={isVisible}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(16), textAlign: 'left', fontSize: scale(18), lineHeight: scale(24) },
  text: { lineHeight: scale(24) },
  address: { textDecorationLine: 'underline' },
});
