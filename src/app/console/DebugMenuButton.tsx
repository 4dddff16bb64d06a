import { useState } from 'react';
import { Pressable } from 'react-native';
import { lazyComponent } from '#/components/global/lazyComponent';
import { ConsoleModal } from './ConsoleModal';
import { commonStyles } from './commonStyles';
import { getStoredEndpoints, setOculonEndpointsArray } from './endpoints';
import { APP_METADATA } from './strings';

const OculonHome = lazyComponent(async () => (await import('./OculonHome')).OculonHome);

/** The button that opens the developer console. It floats above every screen. */
export function DebugMenuButton() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    setOculonEndpointsArray(getStoredEndpoints());
    setIsOpen(false);
  };
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={APP_METADATA.NAME}
        style={commonStyles.consoleButton}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <ConsoleModal onClose={close}>
          <OculonHome onCrossPress={close} />
        </ConsoleModal>
      )}
    </>
  );
}
