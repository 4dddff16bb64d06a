import { act, screen, userEvent } from '@testing-library/react-native';
import { registerEventLog } from '#/core/analytics/analytics';
import { goBack } from '#/core/navigation/navigation';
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

test('analytics counts each return to the list as a page load', async () => {
  const pages: string[] = [];
  registerEventLog((kind, title) => kind === 'page' && pages.push(title));
  await open('top_of_mind_pdf_list');
  await userEvent.press(await screen.findByText('Five questions to ask before you stop a SIP'));
  await act(goBack);
  expect(pages).toEqual(['Top Of Mind PDF Listing Page', 'Top Of Mind PDF Listing Page']);
});
