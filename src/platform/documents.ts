import axios from 'axios';
import { selectedBaseUrl } from './build';

/** Start-up and every failed call wait for a document: they must not wait for long. */
const TIME_LIMIT = 5000;

interface DocumentPlace {
  collection: string;
  documentId: string;
}

/** One remote document, or undefined when there is no such document. Fails when it can't be read in time. */
export async function readDocument({ collection, documentId }: DocumentPlace): Promise<unknown> {
  const { data, status } = await axios.get<unknown>(
    `${selectedBaseUrl}/documents/${collection}/${documentId}`,
    {
      timeout: TIME_LIMIT,
      // Looking for a cookie of the bank, which has none, would hold up the start.
      withXSRFToken: false,
      validateStatus: code => code === 200 || code === 404,
    },
  );
  if (status === 404) return undefined;
  // A network that wants its own sign-in first answers with a page.
  if (typeof data !== 'object') throw new Error(`${documentId} is no document`);
  return data;
}
