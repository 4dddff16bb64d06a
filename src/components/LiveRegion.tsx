import { View, type ViewProps } from 'react-native';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { useIsInert } from '#/platform/InertArea';
import { useAnnounceForAccessibility } from '#/platform/useAnnounceForAccessibility';

interface LiveRegionProps extends ViewProps {
  /** The text to announce. Nothing is announced without it. */
  announcement?: string;
}

/**
 * A live region: screen readers announce it as soon as it shows, even if the focus is elsewhere. If another screen or
 * tab is in front, the announcement waits until its own is opened.
 */
export function LiveRegion({ announcement, ...view }: LiveRegionProps) {
  const isInFront = useIsScreenFocused();
  const isInert = useIsInert();
  useAnnounceForAccessibility(isInFront && !isInert ? announcement : undefined);
  return <View role="status" {...view} />;
}
