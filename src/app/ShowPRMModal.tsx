import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomModalWithSingleButton } from '#/components/global/BottomModal';
import { ClickableText } from '#/components/global/ClickableText';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { appEvents, type PrmErrorMessage } from '#/core/events';
import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import { SuspiciousActivityIcon } from '#/icons';
import { openUrl } from '#/platform/urls';

/** Says why the bank has stopped a request, and whom to write to, wherever the customer is. */
export function ShowPRMModal() {
  const [isVisible, setIsVisible] = useState(false);
  const [message, setMessage] = useState<PrmErrorMessage>();

  useEffect(() => {
    const show = (news: PrmErrorMessage) => {
      setMessage(news);
      setIsVisible(useStore.getState().isPrmFeatureEnabled);
    };
    appEvents.on('prm_error_event', show);
    return () => appEvents.off('prm_error_event', show);
  }, []);

  if (!message) return null;
  const leave = () => {
    setIsVisible(false);
    if (useStore.getState().user) navigate('landing', { screen: 'dashboard' });
    else navigate('app_journey', {});
  };
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      onClose={leave}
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
      onPress={leave}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(16), textAlign: 'left', fontSize: scale(18), lineHeight: scale(24) },
  text: { lineHeight: scale(24) },
  address: { textDecorationLine: 'underline' },
});
