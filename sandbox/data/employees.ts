import dayjs from 'dayjs';

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/** By employee code: for how many more days the registration (EUIN) is valid. Other codes, such as 300, have none. */
const EUIN_DAYS_LEFT: Record<string, number> = { A123: 700, 123: 700, A110: 10 };

/** The registration (EUIN) by which an employee may assist with orders. */
export function euinOf(rmReferralCode: string) {
  const days = EUIN_DAYS_LEFT[rmReferralCode.toUpperCase()];
  if (!days) return { rmReferralCode, isEuinAvailable: false };
  return {
    rmReferralCode,
    isEuinAvailable: true,
    validityFrom: inDays(-400),
    validityTo: inDays(days),
    euinNumber: `E${100_000 + days}`,
  };
}
