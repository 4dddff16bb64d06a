import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onHardwareBack } from '#/platform/hardwareBack';

export { exitApp } from '#/platform/hardwareBack';

/** Hears the phone's Back while the screen is in front. `true` from the handler ends the matter. */
export function useBackButton(handler: () => boolean) {
  useFocusEffect(useCallback(() => onHardwareBack(handler), [handler]));
}
