import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LiveRegion } from '#/components/LiveRegion';
import { useSdkTheme } from '#/components/packages/theme';
import { onAppState } from '#/platform/appState';
import { publishEvent, shareLogs } from '../events/events';
import { useSdkContext } from '../SdkContext';
import { closePassbook, openPassbook } from '../session/openPassbook';
import { ToastType } from '../settings/constants';
import { hideBottomSheet, hideToast, showToast } from '../store/app';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { CloseIcon } from './buttons/CloseIcon';
import { getIcons } from './icons';
import { Toast } from './notices/Toast';
import { BottomSheet } from './sheets/BottomSheet';

/** An event that the consent package reports for the log. */
interface PellarSdkEvent {
  type?: string;
  event?: string;
}

/**
 * Begins a visit when it mounts, and ends it when it unmounts. It also shows the toasts and sheets that appear above
 * all screens.
 */
export function SdkWrapper({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { userContext } = useSdkContext();
  const [isOpen, setIsOpen] = useState(false);
  const open = useEffectEvent(() => openPassbook(userContext));
  // Not a layout effect: an error that crashes the passbook has to be logged before the log is sent to the bank.
  useEffect(() => {
    open();
    const consentEvents = DeviceEventEmitter.addListener('pellarSdkEvents', (record: PellarSdkEvent) =>
      publishEvent(record.type, record.event, record),
    );
    const consentReports = DeviceEventEmitter.addListener('pellarReport', ({ error }: { error?: string }) => {
      if (error) dispatch(showToast({ type: ToastType.DESCTRUCTIVE, message: error, timer: 5000 }));
    });
    let last = 'active';
    const stopState = onAppState(state => {
      if (state === 'background' && last !== 'background') shareLogs();
      last = state;
    });
    setIsOpen(true);
    return () => {
      closePassbook();
      consentEvents.remove();
      consentReports.remove();
      stopState();
    };
  }, []);
  return (
    isOpen && (
      <>
        {children}
        <GlobalToast />
        <GlobalSheet />
      </>
    )
  );
}

function GlobalToast() {
  const { clock: Clock } = getIcons();
  const dispatch = useAppDispatch();
  const { theme } = useSdkTheme();
  const { top } = useSafeAreaInsets();
  const { type, message, visible, timer } = useAppSelector(state => state.app.toastConfig);
  return (
    <LiveRegion announcement={visible ? message : undefined} style={[styles.toast, { top: top + 8 }]}>
      <Toast
        type={type}
        message={message}
        visible={visible}
        timer={timer}
        primaryIcon={<Clock />}
        secondaryIcon={<CloseIcon />}
        dismiss={() => dispatch(hideToast())}
        textStyle={[theme.fonts.semibold, theme.style.paragraph.xsmall]}
      />
    </LiveRegion>
  );
}

function GlobalSheet() {
  const dispatch = useAppDispatch();
  const sheet = useAppSelector(state => state.app.bottomSheetConfig);
  return <BottomSheet {...sheet} dismiss={() => dispatch(hideBottomSheet())} />;
}

const styles = StyleSheet.create({
  toast: { position: 'absolute', left: 20, right: 20, alignSelf: 'center' },
});
