import { Share } from 'react-native';

/** Opens the phone's share sheet. A phone without one does nothing. */
export const shareText = (content: { title: string; message: string }) =>
  Share.share(content).catch(() => {});
