import { act, screen, userEvent } from '@testing-library/react-native';
import { advanceClock } from '#/core/clock';
import { callsTo, fault, open } from '#/testing/phone';

const search = async (text: string) => {
  const box = screen.getByLabelText('Type your questions here...');
  await userEvent.clear(box);
  await userEvent.paste(box, text);
  await act(async () => advanceClock(1000));
};

test('searches once the customer has stopped typing, and accepts one vote per answer', async () => {
  await open('chat_search_screen');
  expect(await screen.findAllByTestId(/^chat_bot_question_btn/)).toHaveLength(10);

  await search('si');
  expect(screen.queryAllByTestId(/^chat_bot_question_btn/)).toHaveLength(0);
  expect(callsTo('chat/faq')).toHaveLength(0);
  await userEvent.paste(screen.getByLabelText('Type your questions here...'), 'sell');
  await search('sip ');
  await userEvent.press(await screen.findByText('Can I stop a SIP at any time?'));
  expect(callsTo('chat/faq').map(({ body }) => body)).toEqual([{ input: 'sip', no_of_records: 50 }]);

  fault('user-intraction', 500);
  await userEvent.press(screen.getByText('👍'));
  expect(screen.getByText('👎')).toBeEnabled();
  await userEvent.press(screen.getByText('👎'));
  await userEvent.press(screen.getByText('👍'));
  expect(callsTo('user-intraction')).toHaveLength(2);
});

test('a search without results ends at once, and a failed one can be retried', async () => {
  await open('chat_search_screen');
  await screen.findAllByTestId(/^chat_bot_question_btn/);
  await search('zzzz');
  expect(await screen.findByText('No suggestions found.')).toBeOnTheScreen();
  expect(callsTo('chat/faq')).toHaveLength(1);
  fault('chat/faq', 200, { body: {} });
  await search('yyyy');
  expect(await screen.findByText('No suggestions found.')).toBeOnTheScreen();

  fault('chat/faq', 500);
  await search('nominee');
  await userEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findByText('How do I add a nominee?')).toBeOnTheScreen();
});
