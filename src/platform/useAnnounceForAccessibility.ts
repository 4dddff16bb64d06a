import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has a phone's screen reader say these words, after the letter that was just typed. Browsers go by a role instead:
 * what shows the words must have the role "status".
 */
export function useAnnounceForAccessibility(words?: string) {
  useEffect(() => {
    if (words && Platform.OS !== 'web')
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
}
