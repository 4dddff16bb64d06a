import { useStore } from '../store';
import { convertNumberToWords } from './amountInWords';

test.each([
  [5, 'Five', 'पाँच'],
  [10, 'Ten', 'दस'],
  [15, 'Fifteen', 'पंद्रह'],
  [20, 'Twenty', 'बीस'],
  [29, 'Twenty Nine', 'उनतीस'],
  [105, 'One Hundred Five', 'एक सौ पाँच'],
  [1_000, 'One Thousand', 'एक हज़ार'],
  [15_000.75, 'Fifteen Thousand', 'पंद्रह हज़ार'],
  [100_000, 'One Lakh', 'एक लाख'],
  [
    12_345_678,
    'One Crore Twenty Three Lakh Forty Five Thousand Six Hundred Seventy Eight',
    'एक करोड़ तेईस लाख पैंतालीस हज़ार छह सौ अठहत्तर',
  ],
  [1_010_000_000, 'One Hundred One Crore', 'एक सौ एक करोड़'],
  [10_000_000_000, '', 'एक हज़ार करोड़'],
  [0, '', 'शून्य'],
  [-5, '', ''],
])('%d', (amount, english, hindi) => {
  useStore.setState({ appLang: 'ta' });
  expect(convertNumberToWords(amount)).toBe(english);
  useStore.setState({ appLang: 'hi' });
  expect(convertNumberToWords(amount)).toBe(hindi);
});
