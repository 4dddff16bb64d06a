import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { ProgressBar } from '#/components/global/charts/ProgressBar';
import { TextInputField, type TextInputFieldProps } from '#/components/global/fields/TextInputField';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { withoutSpaces } from '#/components/global/text/strings';
import type { TextKey } from '#/core/i18n/i18n';
import { emailRegex, panNumberRegex } from '#/core/validation/patterns';
import { isAndroid } from '#/platform/build';

const ids = testIds.casUploadFlow;

/** The e-mail address for a statement, and the PAN of its owner. */
export interface UserInfo {
  email: string;
  pan: string;
}

interface Step {
  name: keyof UserInfo;
  title: TextKey;
  description: TextKey;
  label: TextKey;
  pattern: RegExp;
  problem: TextKey;
  field: TextInputFieldProps<never>;
}

const STEPS: Step[] = [
  {
    name: 'email',
    title: 'cas.email_header',
    description: 'cas.email_desc',
    label: 'common.email_id',
    pattern: emailRegex,
    problem: 'common.errors.forms.invalid_email',
    field: { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false },
  },
  {
    name: 'pan',
    title: 'cas.pan_header',
    description: 'cas.pan_desc',
    label: 'common.pan_number',
    pattern: panNumberRegex,
    problem: 'common.errors.forms.invalid_pan',
    field: {
      read: withoutSpaces,
      maxLength: 10,
      autoCorrect: false,
      autoCapitalize: 'characters',
      // Otherwise keyboards on Android suggest words.
      ...(isAndroid && { secureTextEntry: true, keyboardType: 'visible-password' }),
    },
  },
];

interface UserInfoWizardProps {
  onFinish: (info: UserInfo) => void;
  /** Called when Back leaves the form. */
  onCancel: () => void;
}

/** Asks for the e-mail address, then for the PAN. */
export function UserInfoWizard({ onFinish, onCancel }: UserInfoWizardProps) {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const [info, setInfo] = useState<UserInfo>({ email: '', pan: '' });
  const [isWrong, setIsWrong] = useState(false);
  const { name, title, description, label, pattern, problem, field } = STEPS[index];
  const share = 100 / STEPS.length;

  const proceed = () => {
    const isValid = pattern.test(info[name]);
    setIsWrong(!isValid);
    if (!isValid) return;
    if (index === STEPS.length - 1) onFinish(info);
    else setIndex(index + 1);
  };
  return (
    <ScreenFrame
      onBackPress={onCancel}
      footer={
        <Button
          size="large"
          label={t('common.continue')}
          onPress={proceed}
          buttonKey={ids[`cas_user_info_wizard_${name === 'pan' ? 'pan_number' : 'email_id'}_continue_btn`]}
        />
      }
    >
      <ProgressBar label={t(title)} progress={share * index} inProgress={share} />
      <Text
        variant="text20SB"
        color="primaryText"
        marginTop="spacing24"
        {...testID(ids.cas_user_info_wizard_pan_number_title)}
      >
        {t(title)}
      </Text>
      <Text
        variant="text12"
        color="greyText"
        marginTop="spacing8"
        marginBottom="spacing20"
        {...testID(ids.cas_user_info_wizard_pan_number_desc)}
      >
        {t(description)}
      </Text>
      <TextInputField
        key={name}
        autoFocus
        label={t(label)}
        value={info[name]}
        onChangeText={text => setInfo({ ...info, [name]: text })}
        errMsg={isWrong && !pattern.test(info[name]) ? t(problem) : undefined}
        testId={ids.cas_user_info_wizard_pan_number_input}
        {...field}
      />
    </ScreenFrame>
  );
}
