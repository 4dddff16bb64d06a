import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Destination } from '#/core/navigation/routes';
import { open, press, signIn } from './phone';

test.each<[string, string | RegExp, Destination]>([
  ['Investment Mode', 'Sort & Filters', ['order_history']],
  ['Scheme Options', /^Sort & Filters/, ['diy_journey', { screen: 'filter' }]],
  ['Maturity Amount (Low to High)', 'Sort By', ['deposit']],
  ['Select date', /^Holding Statement/, ['reports', { screen: 'report_list' }]],
  ['Apply', 'Insurer', ['insurance_details', { params: { item: { id: 1 } } }]],
  ['Plenvia Mutual Fund Investments', /^All Mutual/, ['reports', { screen: 'mf_central_cg_statment' }]],
])('the phone’s Back button closes the sheet with "%s"', async (text, button, route) => {
  await signIn('FULL');
  await open(...route);
  await press(button);
  await fireEvent(await screen.findByText(text), 'requestClose');
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
});
