import type { AxiosRequestConfig } from 'axios';
import { NO_TIMEOUT } from '#/core/http/Api';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone, expectSuccess, parseResponse } from '#/core/http/parseResponse';
import { object, required, unknown } from '#/core/schema';
import { userPath } from '#/core/user/userPath';
import type { PickedFile } from '#/platform/pickPdf';

const pathOf = (userId: number, endpoint: string) => `/Transaction/CasRequest/${userId}/${endpoint}`;

const post = (userId: number, endpoint: string, body: object) =>
  customerApi.post(pathOf(userId, endpoint), body);

const SentCode = object({ casRequestId: required(unknown) });

/** Sends the code that confirms an import. Returns the request's id. */
export async function generateCasOtp(userId: number, isPhone: boolean): Promise<unknown> {
  const reply = await post(userId, API_ENDPOINTS.generateOtp, { isPhone });
  expectSuccess(reply);
  return parseResponse(reply, SentCode).casRequestId;
}

/** Confirms the code, which starts the import. */
export async function verifyCasOtp(userId: number, otp: string, casRequestId: unknown) {
  expectSuccess(await post(userId, API_ENDPOINTS.validateOtp, { otp, casRequestId }));
}

/** Requests a statement by e-mail for the customer. */
export async function requestCasDocument(userId: number, email: string, pan: string) {
  expectDone(await post(userId, 'placeRequest', { email, pan }));
}

/** Makes the bank look for the statement that the customer has forwarded. */
export async function processEmail(userId: number) {
  expectDone(await customerApi.get(userPath(userId, API_ENDPOINTS.processEmail)));
}

interface StatementFile {
  file: PickedFile;
  password: string;
  pan: string;
}

/** Uploads a statement. `onProgress` gets the progress in per cent. */
export async function uploadCasDocument(
  userId: number,
  { file, password, pan }: StatementFile,
  onProgress: (percent: number) => void,
) {
  const form = new FormData();
  form.append('password', password);
  form.append('panCard', pan);
  // On a phone, `FormData` reads the file itself.
  const { uri, name, type, content } = file;
  if (content) form.append('file', content, name);
  else form.append('file', { uri, name, type } as unknown as Blob);
  const options: AxiosRequestConfig = {
    headers: { 'Content-Type': 'multipart/form-data' },
    timeout: NO_TIMEOUT,
    onUploadProgress: ({ loaded, total }) => total && onProgress(Math.floor((loaded / total) * 100)),
  };
  expectDone(await customerApi.post(pathOf(userId, 'uploadCAS'), form, options));
}
