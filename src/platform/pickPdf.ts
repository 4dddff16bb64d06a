import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

/** A file that the customer has chosen: a copy of the app's own, until it is discarded. */
export interface PickedFile {
  uri: string;
  name: string;
  type?: string;
  /** A page gets the content itself. */
  content?: Blob;
}

/** Undefined when the customer chose none. */
export async function pickPdf(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', base64: false });
  const [picked] = assets ?? [];
  return picked && { uri: picked.uri, name: picked.name, type: picked.mimeType, content: picked.file };
}

/** The copy is private: it goes as soon as it has served. */
export function discardFile({ uri, content }: PickedFile) {
  try {
    if (content) URL.revokeObjectURL(uri);
    else new File(uri).delete();
  } catch {}
}
