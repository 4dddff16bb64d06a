import { RefusedError } from '#/core/errors';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectSuccess } from '#/core/http/parseResponse';
import { userPath } from '#/core/user/userPath';

export async function updateDeclarations(userId: number, declaration: object) {
  const path = userPath(userId, API_ENDPOINTS.updateDecleration);
  const reply = await customerApi.post(path, declaration);
  expectSuccess(reply, new RefusedError('common.errors.general_error'));
}
