import { Share } from 'react-native';
import { advanceClock } from '#/core/clock';
import { shareApp } from './shareApp';

test('a double tap opens only one share sheet', () => {
  const share = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({ action: Share.dismissedAction, activityType: undefined });
  shareApp();
  advanceClock(200);
  shareApp();
  advanceClock(1000);
  expect(share).toHaveBeenCalledTimes(1);
  shareApp();
  advanceClock(1000);
  expect(share).toHaveBeenCalledTimes(2);
});
