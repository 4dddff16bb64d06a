import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { useBankChange } from '#/core/hooks/useBankCall';
import { useStore } from '#/core/store';
import { handleRefusal } from '../handleRefusal';
import { type Identification, markAsNewToBank } from './api';

const ids = testIds.casUploadFlow;

const OPTIONS = {
  dob: { label: 'auth.update_dob', click: 'Update Date of Birth', testId: ids.signup_update_dob_radio },
  pan: { label: 'auth.update_pan', click: 'Update PAN', testId: ids.signup_update_pan_radio },
  newNumber: {
    label: 'auth.update_mobile_number',
    click: 'Update Mobile Number',
    testId: ids.signup_update_mobile_number_radio,
  },
  openAccount: {
    label: 'auth.open_saving_account',
    click: 'Open Savings Account',
    testId: ids.signup_open_savings_account_radio,
  },
} as const;

export type NoAccountChoice = keyof typeof OPTIONS;

interface NoSavingsAccountSheetProps {
  /** The details without a matching account. Undefined while the sheet is closed. */
  identification?: Identification;
  onChoice: (click: string) => void;
  onConfirm: (choice: NoAccountChoice) => void;
}

/**
 * The bank has found no savings account for the entered details. Asks whether they were wrong, or whether there is no
 * account.
 */
export function NoSavingsAccountSheet({ identification, onChoice, onConfirm }: NoSavingsAccountSheetProps) {
  const { t } = useTranslation();
  const contactNumber = useStore(state => state.user?.contactNumber);
  const [choice, setChoice] = useState<NoAccountChoice>();
  const kind = identification?.kind ?? 'dob';
  const value =
    identification?.kind === 'pan'
      ? identification.pan
      : formatDateWithCustomFormat(identification?.date, dateFormats.DDMMMYYYY_SPACE);
  const [confirm, isBusy] = useBankChange(async () => {
    if (!choice) return;
    setChoice(undefined);
    if (choice === 'openAccount') await markAsNewToBank();
    return () => onConfirm(choice);
  }, handleRefusal);
  return (
    <BottomModalWithSingleButton
      isVisible={Boolean(identification)}
      title={t('auth.no_saving_account_found')}
      titleStyle={{ textAlign: 'left' }}
      description={t('auth.these_is_no_VELTRA_BANK_Saving_account_matching', {
        panOrDob: t(kind === 'pan' ? 'common.pan' : 'common.birth_date'),
      })}
      descriptionStyle={{ textAlign: 'left' }}
      headerStyle={{ paddingBottom: 16 }}
      body={
        <Box marginTop="spacing16">
          <Box
            flexDirection="row"
            backgroundColor="balanceBlueBox"
            borderRadius="radius12"
            padding="spacing12"
            marginBottom="spacing16"
          >
            <Half
              label={t(kind === 'pan' ? 'common.pan' : 'common.dob')}
              letterSpacing={kind === 'pan' ? 3 : 1}
            >
              {value}
            </Half>
            <Half label={t('common.contactNumber')} letterSpacing={3}>
              {contactNumber}
            </Half>
          </Box>
          <Text
            variant="text14SB"
            color="primaryText"
            {...testID(ids.signup_enter_pan_popup_what_would_text)}
          >
            {t('auth.what_would_you_like_to_do')}
          </Text>
          {([kind, 'newNumber', 'openAccount'] as const).map(option => (
            <RadioButton
              key={option}
              label={t(OPTIONS[option].label)}
              isChecked={choice === option}
              radioBtnKey={OPTIONS[option].testId}
              valueKey={OPTIONS[option].testId}
              onPress={() => {
                onChoice(OPTIONS[option].click);
                setChoice(option);
              }}
            />
          ))}
        </Box>
      }
      buttonLabel={t('common.confirm')}
      disabled={!choice}
      isLoading={isBusy}
      onPress={confirm}
    />
  );
}

interface HalfProps {
  label: string;
  letterSpacing: number;
  children: ReactNode;
}

const Half = ({ label, letterSpacing, children }: HalfProps) => (
  <Box flex={1}>
    <Text variant="text10" color="greyText" {...testID(ids.signup_enter_pan_popup_label_text)}>
      {label.toUpperCase()}
    </Text>
    <Text
      variant="text14SB"
      color="primaryText"
      letterSpacing={letterSpacing}
      {...testID(ids.signup_enter_pan_popup_sublabel_text)}
    >
      {children || HYPHEN_PLACEHOLDER}
    </Text>
  </Box>
);
