import { waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { useStore } from '#/core/store';
import { updateUserData } from '#/core/userData';
import { show, signIn } from '#/testing/phone';

test('a customer who comes before the bank’s list of risk profiles has theirs once it is there', async () => {
  await signIn('FULL');
  await updateUserData();
  expect(useStore.getState().savedRiskProfile).toBeNull();
  await show(<View />);
  await waitFor(() => expect(useStore.getState().savedRiskProfile?.name).toBe('Balanced'));
});
