import { View, type ViewProps } from 'react-native';
import { useIsScreenFocused } from '#/core/useIsScreenFocused';
import { useIsInert } from '#/platform/InertArea';
import { useAnnounceForAccessibility } from '#/platform/useAnnounceForAccessibility';

interface AnnouncedProps extends ViewProps {
  /** The words to read out. Without them nothing is read out yet. */
  words?: string;
}

/**
 * A live region: a screen reader reads this out as soon as it shows, though the customer hasn't gone to it. If another
 * screen or tab is in front, it waits until its own is opened.
 */
export function LiveRegion({ words, ...view }: AnnouncedProps) {
  const isInFront = useIsScreenFocused();
  const isInert = useIsInert();
  useAnnounceForAccessibility(isInFront && !isInert ? words : undefined);
  return <View role="status" {...view} />;
}
