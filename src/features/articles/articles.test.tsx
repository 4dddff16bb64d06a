import { screen, userEvent } from '@testing-library/react-native';
import { currentRoute, fault, open } from '#/testing/phone';

test('an article opens, but not over an unencrypted connection', async () => {
  await open('top_of_mind_pdf_list');
  await userEvent.press(await screen.findByText('Five questions to ask before you stop a SIP'));
  expect(currentRoute()).toMatchObject({ name: 'pdf_View_screen', params: { params: { id: 3 } } });
  await screen.unmount();

  await open('pdf_View_screen', {
    params: { title: 'Gold', url: 'http://www.veltrabank.example/articles/2.pdf' },
  });
  expect(await screen.findByText('Try Again')).toBeOnTheScreen();
  expect(screen.getByText('Gold')).toBeOnTheScreen();
});

test('a failed load isn’t shown as an empty article vault', async () => {
  fault('file/fetch-all', 500);
  await open('top_of_mind_pdf_list');
  await userEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findByText('ARTICLE VAULT')).toBeOnTheScreen();
});
