import { isWebPage } from './isWebPage';
import { toSandbox } from './sandboxPages';

export async function saveFile(address: string, name: string): Promise<string> {
  const reply = await fetch(toSandbox(address));
  if (!reply.ok) throw new Error(`${reply.status}`);
  const file = await reply.blob();
  if (isWebPage(await file.slice(0, 64).text())) throw new Error(`A page came in place of ${name}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  return link.href;
}

/** The browser shows what it has saved. */
export const offerFile = async (_uri: string) => {};
