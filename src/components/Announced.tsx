import { View, type ViewProps } from 'react-native';
import { useAnnounced } from '#/platform/useAnnounced';

interface AnnouncedProps extends ViewProps {
  /** What it says. Without it nothing is read out yet. */
  words?: string;
}

/** News that nobody has asked for, which who can't see the screen would miss: it is read out as soon as it shows. */
export function Announced({ words, ...view }: AnnouncedProps) {
  useAnnounced(words);
  return <View role="status" {...view} />;
}
