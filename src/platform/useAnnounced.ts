import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Has an iPhone read out what has gone wrong: live regions are nothing to it. It waits for the letter just typed. */
export function useAnnounced(words?: string) {
  useEffect(() => {
    if (Platform.OS === 'ios' && words)
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
}
