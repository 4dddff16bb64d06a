import { toSandbox } from './sandboxPages';

export async function saveFile(address: string, name: string): Promise<string> {
  const reply = await fetch(toSandbox(address));
  if (!reply.ok) throw new Error(`${reply.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = name;
  link.click();
  return link.href;
}

/** The browser shows what it has saved. */
export const offerFile = async (_uri: string) => {};
