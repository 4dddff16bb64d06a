import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { show } from '#/testing/phone';
import { AssistedByComp } from './AssistedByComp';

function WithoutBranch() {
  const [switchValue, updateSwitch] = useState(false);
  const [rmValue, setRmCode] = useState('');
  return (
    <AssistedByComp
      switchValue={switchValue}
      updateSwitch={updateSwitch}
      rmValue={rmValue}
      setRmCode={setRmCode}
      isBankBranchRequired
    />
  );
}

test('a code can be changed even if its branch is still missing', async () => {
  await show(<WithoutBranch />);
  const toggle = (isOn: boolean) => fireEvent(screen.getByRole('switch'), 'valueChange', isOn);
  await toggle(true);
  await userEvent.type(await screen.findByLabelText('Employee Code'), 'A123');
  await userEvent.press(screen.getByRole('button', { name: 'Proceed' }));
  await waitFor(() => expect(screen.queryByLabelText('Employee Code')).toBeNull());
  await toggle(false);
  await toggle(true);
  expect(await screen.findByDisplayValue('A123')).toBeOnTheScreen();
});
