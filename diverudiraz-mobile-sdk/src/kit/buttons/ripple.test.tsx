import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { show } from '#/testing/phone';
import { store } from '../../store/store';
import { AddNewAssetCard } from '../assetClasses/AddNewAssetCard';
import { Button } from './Button';

test('on Android, a press doesn’t colour the area around the rounded corners of a button', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  await show(
    <Provider store={store}>
      <Button label="Continue" />
      <AddNewAssetCard label="Add" />
    </Provider>,
  );
  platform.restore();
  const buttons = screen.getAllByRole('button');
  expect(buttons).toHaveLength(2);
  for (const button of buttons) {
    // Only a ripple in the foreground is clipped.
    expect(button).toHaveProp('nativeForegroundAndroid');
    expect(button).toHaveStyle({ overflow: 'hidden' });
  }
});
