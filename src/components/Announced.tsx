import { View, type ViewProps } from 'react-native';
import { useIsInFront } from '#/core/useIsInFront';
import { useIsInert } from '#/platform/InertArea';
import { useAnnounced } from '#/platform/useAnnounced';

interface AnnouncedProps extends ViewProps {
  /** What it says. Without it nothing is read out yet. */
  words?: string;
}

/**
 * News that nobody has asked for, which who can't see the screen would miss: it is read out as soon as it shows, in a
 * screen or a tab behind another one not before that is opened.
 */
export function Announced({ words, ...view }: AnnouncedProps) {
  const isInFront = useIsInFront();
  const isInert = useIsInert();
  useAnnounced(isInFront && !isInert ? words : undefined);
  return <View role="status" {...view} />;
}
