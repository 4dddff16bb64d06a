import { screen, userEvent } from '@testing-library/react-native';
import { show } from '#/testing/phone';
import { CasExitConfirmation } from './CasExitConfirmation';
import { FDInterestRateModal } from './FDInterestRateModal';
import { InvestmentProjectionInfo } from './InvestmentProjectionInfo';

test('the sheets that nothing opens can be drawn, and left', async () => {
  const leave = jest.fn();
  await show(
    <>
      <CasExitConfirmation onPressYes={leave} onPressNo={() => {}} />
      <InvestmentProjectionInfo isVisible onClose={leave} />
      <FDInterestRateModal isVisible onClose={() => {}} modalHeading="Rates" />
    </>,
  );
  expect(await screen.findAllByText('5.90%')).toHaveLength(4);
  await userEvent.press(screen.getByText('Yes'));
  await userEvent.press(screen.getByText('Okay'));
  expect(leave).toHaveBeenCalledTimes(2);
});
