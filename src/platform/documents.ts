import axios from 'axios';
import { selectedBaseUrl } from './build';

/** In milliseconds. The start and every failed call wait for a document, so it must be short. */
const TIME_LIMIT = 5000;

interface DocumentPlace {
  collection: string;
  documentId: string;
}

/** Reads a remote document. Undefined when it doesn't exist. Fails when it can't be read in time. */
export async function readDocument({ collection, documentId }: DocumentPlace): Promise<unknown> {
  const { data, status } = await axios.get<unknown>(
    `${selectedBaseUrl}/documents/${collection}/${documentId}`,
    {
      timeout: TIME_LIMIT,
      // Searching the cookies for an XSRF token would delay the start.
      withXSRFToken: false,
      validateStatus: code => code === 200 || code === 404,
    },
  );
  if (status === 404) return undefined;
  // Some networks answer every request with their own sign-in page (a captive portal).
  if (typeof data !== 'object') throw new Error(`${documentId} is no document`);
  return data;
}
