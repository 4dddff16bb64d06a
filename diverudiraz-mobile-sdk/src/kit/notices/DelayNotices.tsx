import { StyleSheet } from 'react-native';
import { getDataDelayedFipNames } from '../../accounts/rules';
import type { LinkRefFilterOption } from '../../accounts/types';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { BottomSheet } from '../sheets/BottomSheet';
import { Toast } from './Toast';

interface DelayBannerProps {
  /** The accounts that a list shows. */
  options: LinkRefFilterOption[];
  /** Says what is late. The names follow it. */
  message?: string;
  /** Replaces names that are too long together. */
  multipleText?: string;
}

/** Names the banks whose data is late, if there are any. */
export function DelayBanner({ options, message, multipleText }: DelayBannerProps) {
  const { transactionsFetchErrorMessage, multipleBanks } = useTranslations();
  const { ErrorFetchRecords } = getIcons();
  if (!options.some(({ dataDelayed }) => dataDelayed)) return null;
  const names = getDataDelayedFipNames(options, multipleText ?? multipleBanks);
  return (
    <Toast
      type="destructive"
      primaryColor="PRIMARY.100"
      secondaryColor="NEUTRAL.900"
      primaryIcon={<ErrorFetchRecords width={52} height={52} />}
      message={`${message ?? transactionsFetchErrorMessage} ${names}`}
      style={styles.banner}
    />
  );
}

/** Explains late data, once per run of the app. */
export function DelaySheet({ visible, onUnderstood }: { visible: boolean; onUnderstood: () => void }) {
  const { errorFetchRecordsTitle, errorFetchRecordsMessage, okay } = useTranslations();
  const { ErrorFetchRecords } = getIcons();
  return (
    <BottomSheet
      visible={visible}
      icon={<ErrorFetchRecords />}
      title={errorFetchRecordsTitle}
      message={errorFetchRecordsMessage}
      buttonText={okay}
      buttonPress={onUnderstood}
    />
  );
}

const styles = StyleSheet.create({ banner: { marginHorizontal: 16 } });
