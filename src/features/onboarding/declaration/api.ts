import { API_ENDPOINTS } from '#/core/endpoints';
import { Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { userPath } from '#/core/userPath';

export async function updateDeclarations(userId: number, declaration: object) {
  const path = userPath(userId, API_ENDPOINTS.updateDecleration);
  const reply = await onceRenewed(() => Api.post<{ success?: boolean }>(path, declaration));
  if (!bodyOf(reply).success) throw new Refusal('common.errors.general_error');
}
