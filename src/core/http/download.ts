import axios from 'axios';
import { mayDownload } from '#/platform/downloads';
import { isWebPage } from '#/platform/isWebPage';
import { toSandbox } from '#/platform/sandboxPages';
import { keepFile } from '#/platform/savedFiles';
import { errors, Refusal } from '../errors';
import { appI18n } from '../i18n';
import { presence } from '../presence';
import { NO_LIMIT } from './Api';
import { bankHeaders, leadsToBank } from './bankHeaders';
import { httpHooks } from './hooks';

/** Letters, digits and little else: a name never leads into another folder. */
const plainName = (name: string) => name.replace(/[^\p{L}\p{M}\p{N} ._()-]/gu, '_').replace(/^\.+/, '');

/**
 * A file of the web. Fails unless all of it came; the failure has the reply's status, when there was a reply. Whoever has
 * left meanwhile gets none: it may be about them.
 */
export async function fetchFile(address: string): Promise<ArrayBuffer> {
  if (!leadsToBank(address) && !address.startsWith('https://'))
    throw new Error('An open line brings no files.');
  const isAskerIn = presence();
  const reply = await axios.get<ArrayBuffer>(toSandbox(address), {
    responseType: 'arraybuffer',
    headers: await bankHeaders(address),
    timeout: NO_LIMIT,
  });
  httpHooks.logReply(reply);
  if (!isAskerIn()) throw new Error(errors.UnAuthorizedError);
  const { data, headers } = reply;
  const beginning = String.fromCharCode(...new Uint8Array(data).subarray(0, 64));
  const isAnswer = String(headers['content-type']).includes('json');
  if (!beginning || isAnswer || isWebPage(beginning)) throw new Error('An answer came, and no file.');
  return data;
}

/**
 * Saves a file of the web on the phone, and gives its address there. The notice of it that Android shows has the file's name
 * for a title, or a better one.
 */
export async function download(address: string, name: string, title = name) {
  if (!(await mayDownload())) throw new Refusal('sccuess_message.some_error_occured');
  const notice = { title, text: appI18n.t('insurance.file_downloaded_by_manager') };
  return keepFile(await fetchFile(address), plainName(name), notice);
}
