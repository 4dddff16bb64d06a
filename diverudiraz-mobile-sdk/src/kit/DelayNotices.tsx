import { StyleSheet } from 'react-native';
import { getDataDelayedFipNames } from '../accounts/rules';
import type { LinkRefFilterOption } from '../accounts/types';
import { useTranslations } from '../store/hooks';
import { BottomSheet } from './BottomSheet';
import { getIcons } from './icons';
import { Toast } from './Toast';

/** Names whose data is late, of the accounts that a list shows. */
export function DelayBanner({ options }: { options: LinkRefFilterOption[] }) {
  const { transactionsFetchErrorMessage, multipleBanks } = useTranslations();
  const { ErrorFetchRecords } = getIcons();
  return (
    <Toast
      type="destructive"
      primaryColor="PRIMARY.100"
      secondaryColor="NEUTRAL.900"
      primaryIcon={<ErrorFetchRecords />}
      message={`${transactionsFetchErrorMessage} ${getDataDelayedFipNames(options, multipleBanks)}`}
      style={styles.banner}
    />
  );
}

/** Explains late data once in a run of the app. */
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
