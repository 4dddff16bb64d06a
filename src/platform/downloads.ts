/** What a phone says of a finished download. */
export interface DownloadNotice {
  title: string;
  text: string;
}

/** Whether the customer lets the app save what they download. Only older Android phones ask them. */
export const mayDownload = async () => true;

/** Puts a copy of a kept file among the phone's downloads. An iPhone has none: there the app offers the file. */
export const addToDownloads = async (_address: string, _notice: DownloadNotice) => {};
