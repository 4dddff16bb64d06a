import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';
import { advanceClock } from '#/core/clock';
import { useStore } from '#/core/store';
import {
  addBGDownloadData,
  deleteBGDownloadData,
  getBGDownloadData,
  nextAnnouncement,
  updateBGDownloadData,
} from './backgroundStatements';

const LINK = 'https://statements.example/1';
const signIn = (id?: number) => useStore.setState({ user: id ? { id } : null });
const shown = () => useStore.getState();

beforeEach(async () => {
  await cacheService.clear();
  signIn(1);
  await Promise.all([addBGDownloadData('2025', 'a'), addBGDownloadData('2026', 'b')]);
});

test('statements that finish at the same moment are both kept, and the latest one is shown first', async () => {
  const first = updateBGDownloadData('2026', LINK);
  advanceClock(1);
  await Promise.all([first, updateBGDownloadData('2025', 'NO_DATA')]);
  expect(shown()).toMatchObject({
    countOfCGDownloadedInBG: 2,
    bgDownloadDataCG: { countOfBackgroundThread: 0, downloadData: { 2026: { mfCentralReportUrl: LINK } } },
  });
  advanceClock(1);
  await updateBGDownloadData('2026', 'TECHNICAL_ERROR');
  // A failed statement must not hide one that is ready.
  expect(nextAnnouncement(shown().bgDownloadDataCG)).toBe('2025');
  expect(nextAnnouncement(shown().bgDownloadDataCG, '2026')).toBe('2026');
  await deleteBGDownloadData('2025');
  expect(nextAnnouncement(shown().bgDownloadDataCG)).toBe('2026');
});

test('a guest doesn’t see the customer’s statements, and leaves them in place', async () => {
  signIn();
  await updateBGDownloadData('2025', LINK);
  expect((await getBGDownloadData()).downloadData).toEqual({});
  signIn(1);
  expect(Object.keys((await getBGDownloadData()).downloadData)).toEqual(['2025', '2026']);
});

test('another customer never sees them, and they are gone from the phone', async () => {
  signIn(2);
  expect((await getBGDownloadData()).downloadData).toEqual({});
  expect(await cacheService.get(CG_STATEMENT_KEYS.BACKGROUND_DOWNLOAD_DATA)).toBeNull();
});
