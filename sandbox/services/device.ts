import { Hono } from 'hono';
import { bank, bodyOf, nextId, type Phone, phoneOf } from '../bank.ts';

/** The device record as the app keeps it. A phone that the bank doesn't know has none. */
function deviceRecord(phone: Phone) {
  const customer = bank.customers.find(({ id }) => id === phone.customerId);
  return {
    id: phone.id,
    uniqueId: phone.uniqueId,
    appUserId: customer?.id ?? null,
    mpinSetup: phone.mpinSetup,
    biometricSetup: Boolean(phone.biometricToken),
    shortName: customer?.name.split(' ')[0] ?? null,
    gender: customer?.gender ?? null,
    holdingsPresent: customer?.hasHoldings ?? false,
  };
}

export const device = new Hono()
  .get('/fetchDeviceDetails', c => {
    const phone = phoneOf(c.req.header('uniqueId'));
    return phone ? c.json(deviceRecord(phone)) : c.body(null, 200);
  })
  .post('/addDeviceIfNotExist', async c => {
    const { uniqueId } = await bodyOf<{ uniqueId: string }>(c);
    let phone = phoneOf(uniqueId);
    if (!phone) {
      phone = { id: nextId(), uniqueId, mpinSetup: false };
      bank.phones.push(phone);
    }
    return c.json(deviceRecord(phone));
  });
