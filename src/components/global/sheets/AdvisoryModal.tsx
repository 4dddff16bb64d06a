import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { LockIcon } from '#/icons';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { SwipeableModal } from './SwipeableModal';

const ids = testIds.casUploadFlow;

interface AdvisoryModalProps {
  isVisible: boolean;
  /** Has to hide the sheet, which can't be closed in any other way. */
  submitBtn: () => void;
}

/** Tells a customer of the bank's investment advisors that orders can't be placed here. */
export function AdvisoryModal({ isVisible, submitBtn }: AdvisoryModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} alignItems="flex-start">
      <Box alignSelf="center" {...testID(ids.customer_warning_modal_icon)}>
        <LockIcon />
      </Box>
      <Text variant="text16Bold" marginTop="spacing24" {...testID(ids.customer_warning_modal_title)}>
        {t('auth.dear_customer')}
      </Text>
      <Text
        variant="text14Medium"
        marginTop="spacing8"
        marginBottom="spacing24"
        {...testID(ids.customer_warning_modal_desc)}
      >
        {t('common.advisory_error')}
      </Text>
      <Button
        label={t('common.okay')}
        onPress={submitBtn}
        buttonKey={ids.customer_warning_modal_btn_just_explore}
        style={styles.button}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({ button: { width: '100%' } });
