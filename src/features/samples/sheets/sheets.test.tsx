import { screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { show } from '#/testing/phone';
import { CasExitConfirmation } from './CasExitConfirmation';
import { FDInterestRateModal } from './FDInterestRateModal';
import { InvestmentProjectionInfo } from './InvestmentProjectionInfo';

test.each<[string, (leave: () => void) => ReactElement]>([
  ['Yes', leave => <CasExitConfirmation onPressYes={leave} onPressNo={() => {}} />],
  ['Okay', leave => <InvestmentProjectionInfo isVisible onClose={leave} />],
])('a sheet that nothing opens can be shown and closed: %s', async (button, draw) => {
  const leave = jest.fn();
  await show(draw(leave));
  await userEvent.press(await screen.findByText(button));
  expect(leave).toHaveBeenCalledTimes(1);
});

test('the table of sample rates has four rows', async () => {
  await show(<FDInterestRateModal isVisible onClose={() => {}} modalHeading="Rates" />);
  expect(await screen.findAllByText('5.90%')).toHaveLength(4);
});
