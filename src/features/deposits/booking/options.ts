import { useTranslation } from 'react-i18next';
import { globalOptionsPath } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { anything, identifier, needed, number, openRecord, type Read, record, text } from '#/core/records';

/** What happens to a deposit's money at maturity. The record goes back to the bank unchanged, as part of the order. */
export const MaturityInstruction = openRecord({ label: needed(text), value: needed(identifier) });
export type MaturityInstruction = Read<typeof MaturityInstruction>;

const numberCode = needed(record({ value: needed(number) }));
const anyCode = needed(record({ value: needed(anything) }));
const textCode = needed(record({ value: needed(text) }));
const instruction = needed(MaturityInstruction);

/** The bank's codes for deposits. If one were missing, the order would be a different one. So all are required. */
export const DepositOptions = record({
  TRANSACTIONSUBTYPE: needed(record({ systematic: numberCode })),
  MODEOFTRANSACTION: needed(record({ buy: numberCode })),
  DEPOSITINSTRUMENT: needed(
    record({
      BOSCODES: needed(record({ FD: textCode, RD: textCode, TS: textCode })),
      FDTYPES: needed(record({ FD: anyCode, TS: anyCode })),
    }),
  ),
  DEPOSITDETAILSINTERESTPAYMENTFREQUENCY: needed(record({ DAYS: textCode })),
  DEPOSITDETAILSACTIONONMATURITY: needed(
    record({
      renewPrincipalAndInterest: instruction,
      renewPrincipal: instruction,
      doNoRenew: instruction,
      maturityToAccount: instruction,
      maturityProceedsToFDPI: instruction,
      maturityProceedsToFDP: instruction,
    }),
  ),
});
export type DepositOptions = Read<typeof DepositOptions>;

export type InstructionName = keyof DepositOptions['DEPOSITDETAILSACTIONONMATURITY'];

/** The deposit codes are part of the bank's global options. The rest of the app reads other parts of them. */
export function useDepositOptions() {
  const { language } = useTranslation().i18n;
  return useApiQuery(
    {
      key: `${globalOptionsPath}/deposits/${language}`,
      path: globalOptionsPath,
      staleTime: Number.POSITIVE_INFINITY,
    },
    DepositOptions,
  );
}
