import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has the phone read out what shows now, after the letter just typed. Browsers go by a role instead: what shows the
 * words is a "status".
 */
export function useAnnounced(words?: string) {
  useEffect(() => {
    if (words && Platform.OS !== 'web')
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
}
