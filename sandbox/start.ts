import './zone.ts';
import { fileURLToPath } from 'node:url';
import { bank } from './bank.ts';
import { MPIN, OTP } from './codes.ts';
import { startBank } from './server.ts';

// The settings that the bank shares with the app.
process.loadEnvFile(fileURLToPath(new URL('../.env', import.meta.url)));

const port = Number(process.env.PORT ?? 4010);
const server = await startBank(port).catch(error => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is in use: choose another with PORT=…` : error);
  process.exit(1);
});
// With `npm run dev`, another server serves the app.
const url = process.env.APP_URL ?? server.url;

const row = (key: string, phone: string, shows: string) => `  ${key.padEnd(11)} ${phone.padEnd(12)} ${shows}`;

console.log(`
Plenvia is at ${url}

  To use a customer's phone, open ${url}/?phone=FULL
  To sign up, open ${url}/?phone=NEW, and enter the number 9000000301 and the date of birth 14 March 1988
  MPIN ${MPIN}, OTP ${OTP}, for everybody. To undo all changes: curl -X POST ${server.url}/sandbox/reset

${row('PHONE', 'NUMBER', 'SHOWS')}
${bank.customers.map(({ key, phone, shows }) => row(key, phone, shows)).join('\n')}
${row('NEW', '', 'a phone that nobody has used')}
`);
