import { useTranslation } from 'react-i18next';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { withoutSpaces } from '#/components/global/text/strings';
import { errors } from '#/core/errors';
import { showErrorToast } from '#/core/toasts';
import { panRegx } from '#/core/validation/patterns';

const PAN_LENGTH = 10;

interface PanFieldProps {
  pan: string;
  onChange: (pan: string) => void;
  testId: string;
}

/** A field for a PAN. It shows an error once it has ten characters that aren't a valid one. */
export function PanField({ pan, onChange, testId }: PanFieldProps) {
  const { t } = useTranslation();
  const changePan = (typed: string) => {
    onChange(typed);
    if (typed.length === PAN_LENGTH && !panRegx.test(typed)) showErrorToast(errors.InvalidPan);
  };
  return (
    <TextInputField
      label={t('common.pan')}
      value={pan}
      onChangeText={changePan}
      autoCapitalize="characters"
      autoCorrect={false}
      read={withoutSpaces}
      maxLength={PAN_LENGTH}
      returnKeyType="done"
      testId={testId}
    />
  );
}
