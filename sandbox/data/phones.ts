/*
 * Gives customers their registered phones. Each customer who passes the MPIN check gets one made
 * by phoneOf, and FULL's is then copied to make two more devices. Registration dates count back
 * from the moment of the call.
 */
import dayjs from 'dayjs';
import type { Phone } from '../bank.ts';
import type { Customer } from '../customers.ts';

const monthsAgo = (months: number) => dayjs().subtract(months, 'month').toISOString();

const phoneOf = ({ id, key }: Customer): Phone => ({
  id: id + 9000,
  uniqueId: `phone-${key}`,
  customerId: id,
  mpinSetup: true,
  isRegistered: true,
  registeredDate: monthsAgo(3),
  osName: 'Android',
  deviceName: 'Browser phone',
});

/** One phone for each customer with an MPIN. FULL has several. */
export function seededPhones(customers: Customer[]): Phone[] {
  // A customer whose hasMpin is undefined counts as having one; just an explicit false leaves them
  // without a phone.
  const phones = customers.filter(({ hasMpin }) => hasMpin !== false).map(phoneOf);
  const mainPhone = phones.find(({ uniqueId }) => uniqueId === 'phone-FULL')!;
  const otherPhones = [
    { id: 9801, uniqueId: 'tablet-FULL', osName: 'iOS', deviceName: 'iPad', registeredDate: monthsAgo(14) },
    {
      id: 9802,
      uniqueId: 'old-phone-FULL',
      osName: 'Android',
      deviceName: 'Galaxy',
      registeredDate: undefined,
    },
  ];
  // The later spread wins, so the copies keep FULL's customerId but take their own ids. The
  // undefined registeredDate also wins, and clears the copied date.
  return [...otherPhones.map(other => ({ ...mainPhone, ...other })), ...phones];
}
