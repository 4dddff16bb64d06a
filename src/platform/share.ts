import { Share } from 'react-native';

/** Opens the phone's share sheet. If there is none, nothing happens. */
export const shareText = (content: { title: string; message: string }) =>
  Share.share(content).catch(() => {});
