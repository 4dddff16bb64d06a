import { importNotice, keysOfNewImport, type NoticeKeys } from './importNotice';
import { CasStatus } from './queries';

const TODAY = '20270312';
const { NOT_INITIATED, TRIGGERED, PROCESSED, FAILED } = CasStatus;

const begun = keysOfNewImport(TODAY);
const told = { globalCasMessageDisplayed: true };
const toldOfFailure = { globalCasFailedMessageDisplayed: true };

test.each<[string, number, NoticeKeys, ReturnType<typeof importNotice>]>([
  ['an import that began today is announced', PROCESSED, begun, { notice: 'completed', changes: {} }],
  ['only once', PROCESSED, { ...begun, ...told }, { changes: {} }],
  [
    'but not on the next day',
    PROCESSED,
    keysOfNewImport('20270311'),
    { changes: { ...told, freshAppInstalled: true } },
  ],
  ['nor on a new phone', PROCESSED, {}, { changes: { ...told, freshAppInstalled: true } }],
  ['a failure is announced', FAILED, begun, { notice: 'failed', changes: {} }],
  ['also days later', FAILED, keysOfNewImport('20270301'), { notice: 'failed', changes: {} }],
  ['but once', FAILED, { ...begun, ...toldOfFailure }, { changes: {} }],
  ['and not on a new phone', FAILED, {}, { changes: { ...toldOfFailure, freshAppInstalled: true } }],
  [
    'an import in progress will be announced when it ends',
    TRIGGERED,
    {},
    { changes: { freshAppInstalled: true } },
  ],
  [
    'also after an earlier one',
    TRIGGERED,
    { ...begun, ...told, ...toldOfFailure },
    { changes: { globalCasMessageDisplayed: false, globalCasFailedMessageDisplayed: false } },
  ],
  ['a customer who has never imported anything gets no announcement', NOT_INITIATED, {}, { changes: {} }],
])('%s', (_, status, keys, expected) => {
  expect(importNotice({ status, holdingCount: 3 }, keys, TODAY)).toEqual(expected);
});

test('an import that found nothing isn’t announced', () => {
  expect(importNotice({ status: PROCESSED, holdingCount: 0 }, begun, TODAY).notice).toBeUndefined();
});
