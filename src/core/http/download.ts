import axios from 'axios';
import { isWebPage } from '#/platform/isWebPage';
import { toSandbox } from '#/platform/sandboxPages';
import { keepFile } from '#/platform/savedFiles';
import { bankHeaders, leadsToBank } from './bankHeaders';

/** Letters, digits and little else: a name never leads into another folder. */
const plainName = (name: string) => name.replace(/[^\p{L}\p{M}\p{N} ._()-]/gu, '_').replace(/^\.+/, '');

/**
 * Saves a file of the web on the phone, and gives its address there. Fails unless all of it came; the failure has the
 * reply's status, when there was a reply.
 */
export async function download(address: string, name: string): Promise<string> {
  if (!leadsToBank(address) && !address.startsWith('https://'))
    throw new Error('An open line brings no files.');
  const { data, headers } = await axios.get<ArrayBuffer>(toSandbox(address), {
    responseType: 'arraybuffer',
    headers: await bankHeaders(address),
  });
  const beginning = String.fromCharCode(...new Uint8Array(data).subarray(0, 64));
  const isAnswer = String(headers['content-type']).includes('json');
  if (!beginning || isAnswer || isWebPage(beginning)) throw new Error(`No file came in place of ${name}.`);
  return keepFile(data, plainName(name));
}
