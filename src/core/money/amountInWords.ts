import { HI } from '../i18n/language';
import { useStore } from '../store';
import {
  dblDigit,
  scales,
  sglDigit,
  teens,
  teens_2,
  teens_3,
  teens_4,
  teens_5,
  teens_6,
  teens_7,
  teens_8,
  teens_9,
  tens,
  tensPlace,
  units,
} from './numberWords';

const decades = [teens, teens_2, teens_3, teens_4, teens_5, teens_6, teens_7, teens_8, teens_9];

/** Takes any whole amount: 1,00,00,00,000 is "एक सौ करोड़". */
export function numberToWordsHindi(amount: number): string {
  if (amount === 0) return 'शून्य';
  const scale = scales.find(({ value }) => amount >= value);
  if (scale) {
    const rest = amount % scale.value;
    const count = numberToWordsHindi(Math.floor(amount / scale.value));
    return `${count} ${scale.label}${rest ? ` ${numberToWordsHindi(rest)}` : ''}`;
  }
  const [ten, unit] = [Math.floor(amount / 10), amount % 10];
  if (ten && unit) return decades[ten - 1][unit - 1];
  return (ten ? tens[ten] : units[unit]) ?? '';
}

/** The words for 1 to 99, and none for 0. */
function belowHundred(value: number): string[] {
  const [ten, unit] = [Math.floor(value / 10), value % 10];
  if (ten === 1) return [dblDigit[unit]];
  return [tensPlace[ten], unit ? sglDigit[unit] : ''];
}

function belowThousand(value: number): string[] {
  const hundreds = Math.floor(value / 100);
  return [...(hundreds ? [sglDigit[hundreds], 'Hundred'] : []), ...belowHundred(value % 100)];
}

/** Takes amounts of up to ten digits, and returns an empty string for longer ones. */
export function convertNumberToWordsInEn(amount: number): string {
  if (!(amount > 0 && amount < 10_000_000_000)) return '';
  const [crores, lakhs, thousands] = [10_000_000, 100_000, 1000].map(scale => Math.floor(amount / scale));
  return [
    ...(crores ? [...belowThousand(crores), 'Crore'] : []),
    ...(lakhs % 100 ? [...belowHundred(lakhs % 100), 'Lakh'] : []),
    ...(thousands % 100 ? [...belowHundred(thousands % 100), 'Thousand'] : []),
    ...belowThousand(amount % 1000),
  ]
    .filter(Boolean)
    .join(' ');
}

/** An amount in words, in Hindi or in English. Paise are left out. */
export function convertNumberToWords(amount: number): string {
  const rupees = Math.trunc(amount);
  if (rupees < 0) return '';
  return useStore.getState().appLang === HI ? numberToWordsHindi(rupees) : convertNumberToWordsInEn(rupees);
}
