import { advanceClock } from '#/core/clock';
import { readDocument } from '#/platform/documents';
import { fetchAndCheckMaintenanceStatus, maintenanceText } from './remoteMessages';

jest.mock('#/platform/documents', () => ({ readDocument: jest.fn(async () => undefined) }));

const at = (time: Date) => ({ seconds: Math.floor(time.getTime() / 1000), nanoseconds: 999_999_999 });
const start = new Date(2026, 7, 4, 9);
const end = new Date(2026, 7, 5, 16, 30);
const period = { startTime: at(start), endTime: at(end) };
const open = { isUnderMaintenance: true, underMaintenancePeriod: period };

test.each([
  ['until another day', open, new Date(2026, 7, 4, 12), '4:30 PM 05 Aug'],
  ['until later today', open, new Date(2026, 7, 5, 12), '4:30 PM today'],
  ['in its last millisecond', open, new Date(end.getTime() + 999), '4:30 PM today'],
  ['once it is over', open, new Date(end.getTime() + 1000), ''],
  ['switched off', { ...open, isUnderMaintenance: false }, new Date(2026, 7, 5, 12), ''],
  ['without a period', { isUnderMaintenance: true }, new Date(2026, 7, 5, 12), ''],
])('a maintenance window %s', (_, document, now, time) => {
  const text = time && `We shall be back before ${time}. Thank you for your patience.`;
  expect(maintenanceText(document, now.getTime())).toBe(text);
});

test('calls that fail together share one read of the document, later ones read it again', async () => {
  await Promise.all([fetchAndCheckMaintenanceStatus(), fetchAndCheckMaintenanceStatus()]);
  expect(readDocument).toHaveBeenCalledTimes(1);
  advanceClock(10_000);
  await fetchAndCheckMaintenanceStatus();
  expect(readDocument).toHaveBeenCalledTimes(2);
});
