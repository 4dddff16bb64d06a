// First: the passbook's client reaches the sandbox.
import '#/testing/bank';

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { KelvaneProvider, RevokeModal } from 'diverudiraz-mobile-sdk';
import { callsTo, show } from '#/testing/phone';
import { chooseEnvironment } from '../../settings/config';
import { setCmsCommonMisc } from '../../store/app';
import { dispatch } from '../../store/state';

// Must run before the sheet is rendered, which reads its web link from the chosen environment. The
// tests find that link by its text, which starts with https.
chooseEnvironment('TEST');

test("a consent can be revoked outside the passbook, too, for a reason in the customer's own words", async () => {
  // The value differs from the key on purpose of the check below: the built-in reasons use the key
  // as the value, so `ANOTHER` in the log shows that the reasons from the settings were used.
  const options = [{ key: 'revokeConsentOption3', value: 'ANOTHER' }];
  dispatch(setCmsCommonMisc({ feedbackForm: { declineConsent: { options } } }));
  await show(
    <KelvaneProvider>
      <RevokeModal visible />
    </KelvaneProvider>,
  );
  await fireEvent.press(screen.getByText('Others'));
  // The spaces around the words must be gone in the logged `otherReason`.
  await fireEvent.changeText(screen.getByLabelText('Reason'), ' Too slow ');
  await fireEvent.press(screen.getByText(/^https/));
  // The press doesn't wait for the log request, so the test has to.
  await waitFor(() => expect(callsTo('event-log-details')).toHaveLength(1));
  expect(callsTo('event-log-details')[0].body).toMatchObject({
    data: { reason: 'ANOTHER', otherReason: 'Too slow' },
  });
});

test.each([
  ['contain no question', {}],
  [
    'contain no reasons',
    { feedbackForm: { declineConsent: { question: 'revokeConsentQuestion', options: [] } } },
  ],
  [
    'contain a reason without a text',
    { feedbackForm: { declineConsent: { options: [{ key: 'unknown', value: 'UNKNOWN' }] } } },
  ],
])('a consent can also be revoked when the settings %s', async (_, settings) => {
  dispatch(setCmsCommonMisc(settings));
  await show(
    <KelvaneProvider>
      <RevokeModal visible />
    </KelvaneProvider>,
  );
  // One of the built-in reasons, which the sheet falls back to in all three cases.
  await fireEvent.press(screen.getByText('Not sure about data security & privacy'));
  expect(screen.getByRole('button', { name: /^https/ })).toBeEnabled();
});
