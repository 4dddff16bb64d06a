/*
 * Shows a sheet that collects a reason and then sends the customer to an external page. The texts
 * and the form's settings come from the store, and the web link from the environment.
 * `FeedbackForm` reports each change into `feedback`, from which `isAnswered` decides whether the
 * link can be pressed. A press logs the answer, closes the sheet and opens the page; nothing here
 * revokes the consent itself.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { AboveKeyboard } from '#/components/packages/AboveKeyboard';
import { Box } from '#/components/packages/Box';
import { type Feedback, isAnswered } from '#/components/packages/FeedbackForm';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { ScrollView } from '#/platform/lists';
import { eventLogDetails } from '../../backend/client';
import { openExternalUrl } from '../../session/openExternalUrl';
import { getEnvConfig } from '../../settings/config';
import { LOG_EVENT } from '../../settings/constants';
import type { StringKey } from '../../settings/strings';
import { getTestIdProps } from '../../settings/testIds';
import { useAppSelector } from '../../store/hooks';
import { Button } from '../buttons/Button';
import { FeedbackForm } from '../fields/FeedbackForm';
import { getIcons } from '../icons';
import { GradientBarContainer } from '../lists/GradientBarContainer';
import { Separator } from '../lists/Separator';
import { Toast } from '../notices/Toast';
import { ModalView } from '../sheets/ModalView';

interface RevokeModalProps {
  visible?: boolean;
  /**
   * Called by the cancel button and before the external page opens. The sheet doesn't hide itself,
   * so the owner has to set `visible` to false in it.
   */
  dismiss?: () => void;
  /**
   * Styles the gradient container inside the sheet, not the sheet or its position.
   */
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** Offered if the settings have no reason with a text: without a reason, customers couldn't revoke a consent. */
const DEFAULT_REASONS = [1, 2, 3]
  .map(index => `revokeConsentOption${index}`)
  .map(key => ({ key, value: key }));

/**
 * A function, so that the animation is loaded when the component renders rather than when the
 * module is imported.
 */
const picture = () => require('#/assets/animations/consentShield.json');

/**
 * Asks for the reason, then opens the aggregator's own page, where consents are revoked. Only its buttons close the
 * sheet.
 */
export function RevokeModal({ visible, dismiss, style, testId = '' }: RevokeModalProps) {
  const { PRIMARY, NEUTRAL } = useSdkTheme().theme.colors;
  const { translations: texts, cmsCommonMisc } = useAppSelector(state => state.app);
  const userId = useAppSelector(state => state.user.mobileNumber);
  // Starts without an answer, which keeps the link disabled until the form reports one that
  // `isAnswered` accepts.
  const [feedback, setFeedback] = useState<Feedback>({});
  const { InfoGreen, PellarLogo, Redirect } = getIcons();
  // Settings without a feedback form, or with a form that lacks `declineConsent`, become an empty
  // object, so the defaults on the next line apply.
  const form = cmsCommonMisc.feedbackForm?.declineConsent ?? {};
  // `question` is the key of a text, not the text itself. The defaults replace undefined alone, so
  // an empty `options` list stays empty and is dealt with below.
  const { question = 'revokeConsentQuestion', options = [], otherOptionMaxLength } = form;
  // One option with a text is enough to use the whole list from the settings. With `[{ key:
  // 'unknown', value: 'UNKNOWN' }]` the lookup finds no text, so this is false and
  // `DEFAULT_REASONS` is shown. The same goes for an empty list. The log then carries the text's
  // key as the reason, such as `revokeConsentOption2`.
  const hasReasons = options.some(({ key }) => texts[key as StringKey]);
  // The same value is displayed on the link and opened by it, so customers see where they will be
  // taken.
  const { pellarWeblink } = getEnvConfig();
  const isReady = isAnswered(feedback);

  // Reached through the link alone, which is disabled until `isReady`, so `feedback` holds an
  // answer here. The log call isn't awaited, so a slow backend delays neither closing the sheet
  // nor opening the page. The sheet is dismissed first, so that it no longer covers the app when
  // the customer comes back.
  const goToConsentManager = () => {
    eventLogDetails(LOG_EVENT.REVOKE_CONSENT, { userId, ...feedback });
    dismiss?.();
    openExternalUrl(pellarWeblink);
  };

  return (
    <ModalView visible={visible} containerStyle={styles.atBottom} style={styles.sheet}>
      <AboveKeyboard>
        <GradientBarContainer style={style}>
          <ScrollView contentContainerStyle={styles.content}>
            <Box padding={20} borderRadius={48} backgroundColor="PRIMARY.500">
              <LottieAnimation document={picture()} size={56} />
            </Box>
            <Text font="semibold" size="large" align="center" {...getTestIdProps(`${testId}_title`)}>
              {texts.revokeConsentTitle}
            </Text>
            <Text size="xsmall" color="NEUTRAL.500" align="center" {...getTestIdProps(`${testId}_message`)}>
              {texts.revokeConsentDescription}
            </Text>
            <FeedbackForm
              question={texts[question as StringKey]}
              options={hasReasons ? options : DEFAULT_REASONS}
              otherOptionMaxLength={otherOptionMaxLength}
              onChange={setFeedback}
              style={styles.wide}
            />
            <Toast message={texts.kvStatsNote} primaryIcon={<InfoGreen />} style={styles.wide} />
            <Separator style={styles.line} />
            <Text size="xsmall" align="center" {...getTestIdProps(`${testId}_text`)}>
              {texts.revokeConsentNote}
            </Text>
            <Pressable
              accessibilityRole="button"
              disabled={!isReady}
              onPress={goToConsentManager}
              style={[styles.link, { backgroundColor: isReady ? PRIMARY[500] : NEUTRAL[400] }]}
            >
              <Box
                width={40}
                height={40}
                borderRadius={20}
                alignItems="center"
                justifyContent="center"
                backgroundColor="SHADES.DEFAULT"
              >
                <PellarLogo />
              </Box>
              <Box flex={1}>
                <Text font="semibold" size="xsmall" color="SHADES.WHITE_00" align="center">
                  {pellarWeblink}
                </Text>
              </Box>
              <Redirect width={20} height={20} color="#FFFFFF" />
            </Pressable>
            <Button
              testID="cancel"
              label={texts.cancel}
              onPress={dismiss}
              style={styles.cancel}
              buttonTextStyle={{ color: PRIMARY[500] }}
            />
          </ScrollView>
        </GradientBarContainer>
      </AboveKeyboard>
    </ModalView>
  );
}

/**
 * `content` centres its children, which shrinks them to their own width, so the form, the notice
 * and the link stretch themselves with `alignSelf`. The sheet grows with its content up to 96% of
 * the height; beyond that, the `ScrollView` keeps the buttons at the end reachable.
 */
const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  sheet: { width: '100%', maxHeight: '96%' },
  content: { alignItems: 'center', gap: 12, padding: 20, paddingBottom: 36 },
  wide: { alignSelf: 'stretch' },
  // Beyond the padding, from edge to edge.
  line: { width: '120%', marginVertical: 12 },
  link: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 16,
  },
  cancel: { backgroundColor: 'transparent' },
});
