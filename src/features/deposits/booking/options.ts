import { useTranslation } from 'react-i18next';
import { globalOptionsPath } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import {
  type Infer,
  identifier,
  looseObject,
  number,
  object,
  required,
  string,
  unknown,
} from '#/core/schema';

/** What happens to a deposit's money at maturity. The record goes back to the bank unchanged, as part of the order. */
export const MaturityInstruction = looseObject({ label: required(string), value: required(identifier) });
export type MaturityInstruction = Infer<typeof MaturityInstruction>;

const numberCode = required(object({ value: required(number) }));
const anyCode = required(object({ value: required(unknown) }));
const textCode = required(object({ value: required(string) }));
const instruction = required(MaturityInstruction);

/** The bank's codes for deposits. All are required, because without one of them the order would be a different one. */
export const DepositOptions = object({
  TRANSACTIONSUBTYPE: required(object({ systematic: numberCode })),
  MODEOFTRANSACTION: required(object({ buy: numberCode })),
  DEPOSITINSTRUMENT: required(
    object({
      BOSCODES: required(object({ FD: textCode, RD: textCode, TS: textCode })),
      FDTYPES: required(object({ FD: anyCode, TS: anyCode })),
    }),
  ),
  DEPOSITDETAILSINTERESTPAYMENTFREQUENCY: required(object({ DAYS: textCode })),
  DEPOSITDETAILSACTIONONMATURITY: required(
    object({
      renewPrincipalAndInterest: instruction,
      renewPrincipal: instruction,
      doNoRenew: instruction,
      maturityToAccount: instruction,
      maturityProceedsToFDPI: instruction,
      maturityProceedsToFDP: instruction,
    }),
  ),
});
export type DepositOptions = Infer<typeof DepositOptions>;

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
