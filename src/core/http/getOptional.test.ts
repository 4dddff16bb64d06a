import { Api } from './Api';
import { getOptional } from './getOptional';

test.each([
  ['that there is none', 404, { error: { message: 'No folios.' } }, 204],
  ['nothing, when the network sends a page', 404, '<!doctype html><title>Not found</title>', 404],
  ['what there is', 200, [], 200],
])('understands an answer that says %s', async (_, status, data, understood) => {
  jest.spyOn(Api, 'get').mockResolvedValue({ status, data });
  expect(await getOptional('folios', {})).toMatchObject({ status: understood });
});
