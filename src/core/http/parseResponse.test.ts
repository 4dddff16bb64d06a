import { crashReporter } from '#/platform/crashReporter';
import { errors, RefusedError } from '../errors';
import { array, boolean, number, object, required, withDefault } from '../schema';
import { expectDone, expectSuccess, NoResponseError, parseResponse } from './parseResponse';

const replied = (data: unknown) => ({ status: 200, data });

test.each([
  [{ success: false }, errors.SomethingWentWrong],
  [{ success: 'false' }, errors.SomethingWentWrong],
  [{ success: false, message: 'The code is wrong.' }, 'The code is wrong.'],
  [{ error: { message: 'This fund is closed.' } }, 'This fund is closed.'],
  [{ error: 'This fund is closed.' }, 'This fund is closed.'],
  [{ status: 400, message: 'This fund is closed.' }, 'This fund is closed.'],
  [{ error: { message: { heading: 'Missing details' } } }, errors.SomethingWentWrong],
])('%j is a refusal, although it came as a 200', (data, words) => {
  expect(() => parseResponse(replied(data))).toThrow(new RefusedError(words));
  expect(() => parseResponse(replied(data), object({ id: required(number) }))).toThrow(
    new RefusedError(words),
  );
});

test('a caller that parses `success` or `error` itself gets them', () => {
  expect(parseResponse(replied({ success: false }), object({ success: boolean }))).toEqual({
    success: false,
  });
  expect(parseResponse(replied({ success: true, error: null }))).toEqual({ success: true, error: null });
});

test.each([[null], [''], ['<!doctype html><title>Welcome</title>'], [{}]])('%j isn’t an answer', data => {
  expect(() => parseResponse(replied(data), object({ id: required(number) }))).toThrow(NoResponseError);
});

test('crash reports list each missing field once, however many rows lack it', () => {
  const log = jest.spyOn(crashReporter, 'log');
  const rows = array(object({ id: required(number), price: required(number) }));
  expect(parseResponse(replied([{ id: 1 }, { id: 2 }, {}, { id: 4, price: 5 }]), rows)).toHaveLength(1);
  expect(log.mock.calls).toEqual([['[APIERROR]: reply without price, id']]);
});

test('an empty success counts as an answer where it means that there is none', () => {
  const read = withDefault([], array(number));
  expect(parseResponse({ status: 204, data: '' }, read)).toEqual([]);
  expect(parseResponse(replied(null), read)).toEqual([]);
  for (const reply of [undefined, { data: null }, { status: 500, data: '' }, replied({})])
    expect(() => parseResponse(reply, read)).toThrow(NoResponseError);
});

test('a call that needs no data in return succeeds without a body, too', () => {
  expectDone({ status: 204, data: '' });
  expectDone(replied({ success: true }));
  expect(() => expectDone(replied({ success: false, message: 'No.' }))).toThrow(new RefusedError('No.'));
  expect(() => expectDone(replied('<!doctype html><title>Welcome</title>'))).toThrow(NoResponseError);
  expect(() => expectDone({ status: 500 })).toThrow(NoResponseError);
  expect(() => expectDone({ data: null })).toThrow(NoResponseError);
});

test('where the bank must confirm a change, a reply without `success` leaves the outcome unknown', () => {
  expectSuccess(replied({ success: true }));
  expect(() => expectSuccess(replied({ success: false, message: 'No.' }))).toThrow(new RefusedError('No.'));
  expect(() => expectSuccess(replied({}))).toThrow(NoResponseError);
});
