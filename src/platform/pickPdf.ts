import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

/** A file that the customer has chosen. It is the app's own copy, which `discardFile` deletes. */
export interface PickedFile {
  uri: string;
  name: string;
  type?: string;
  /** In the browser, the file's content. */
  content?: Blob;
}

/** Undefined when the customer cancels. */
export async function pickPdf(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', base64: false });
  const [picked] = assets ?? [];
  return picked && { uri: picked.uri, name: picked.name, type: picked.mimeType, content: picked.file };
}

/** The file is private, so its copy is deleted after use. */
export function discardFile({ uri, content }: PickedFile) {
  try {
    if (content) URL.revokeObjectURL(uri);
    else new File(uri).delete();
  } catch {}
}
