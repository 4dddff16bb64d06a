import { bank } from './bank.ts';
import { MPIN, OTP } from './codes.ts';
import { openBank } from './server.ts';

const { url } = await openBank(Number(process.env.PORT ?? 4010));

const row = (key: string, phone: string, shows: string) => `  ${key.padEnd(10)} ${phone.padEnd(12)} ${shows}`;

console.log(`
Plenvia is at ${url}

  To hold a customer's phone, open ${url}/?phone=FULL
  MPIN ${MPIN}, OTP ${OTP}, for everybody.

${row('PHONE', 'NUMBER', 'SHOWS')}
${bank.customers.map(({ key, phone, shows }) => row(key, phone, shows)).join('\n')}
${row('NEW', 'any other', 'a phone that nobody has used')}
`);
