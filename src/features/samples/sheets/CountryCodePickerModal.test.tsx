import { screen, userEvent } from '@testing-library/react-native';
import { show } from '#/testing/phone';
import { CountryCodePickerModal } from './CountryCodePickerModal';
import { countryCodes } from './countryCodes';

test('a country is found by a part of its name, and choosing it closes the sheet', async () => {
  const india = countryCodes.find(({ code }) => code === 'IN')!;
  expect(india).toEqual({ code: 'IN', dial_code: '+91', flag: '🇮🇳', name: { en: 'India' } });
  const toggleSelected = jest.fn();
  const close = jest.fn();
  await show(
    <CountryCodePickerModal
      isShow
      selectedCountry={india}
      toggleSelected={toggleSelected}
      closeCountryCodeModal={close}
    />,
  );
  await userEvent.type(screen.getByPlaceholderText('Country'), 'ÅLAND');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  await userEvent.press(screen.getByText('+358'));
  expect(toggleSelected).toHaveBeenCalledWith(expect.objectContaining({ code: 'AX' }));
  expect(close).toHaveBeenCalledTimes(1);
});
