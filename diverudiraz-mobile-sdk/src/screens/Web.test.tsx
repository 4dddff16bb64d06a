import { screen } from '@testing-library/react-native';
import { openPassbook } from '#/testing/passbook';
import { Screens } from '../navigation/Screens';

test('a web page runs the script that it is opened with', async () => {
  await openPassbook('FULL', Screens.WEB, { uri: 'https://bank.example/faq', injectJs: 'openFirstAnswer()' });
  const [page] = screen.container.queryAll(({ type }) => String(type) === 'WebView');
  expect(page.props).toMatchObject({
    injectedJavaScript: 'openFirstAnswer()',
    onMessage: expect.any(Function),
  });
});
