import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type StyleProp, StyleSheet, type TextInput, type ViewStyle } from 'react-native';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { TextInputField } from '#/components/global/fields/TextInputField';
import FontIcon from '#/components/global/pictures/FontIcon';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { withoutSpaces } from '#/components/global/text/strings';
import { colors } from '#/components/global/theme/colors';
import { tncCommonBoldAndLinkTextStyles } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { after } from '#/core/clock';
import type { DateValue } from '#/core/dates/dates';
import { useOnChange } from '#/core/hooks/useOnChange';
import type { TextKey } from '#/core/i18n/i18n';
import { useStore } from '#/core/store';
import { isEuinValid, useEuin } from './euin';
import { MAX_CODE_LENGTH, validateRmCode } from './rules';

const ids = testIds.referred_by_component;

/** How long a press takes, in milliseconds. */
const PRESS = 200;

interface ReferredByComponentProps {
  /** The customer says that an employee assisted. */
  switchValue: boolean;
  updateSwitch: (isOn: boolean) => void;
  rmValue: string;
  setRmCode: (code: string) => void;
  /** The dates on which the orders take effect. The employee has to be registered until then. */
  sipDatesArray: DateValue[];
  containerStyle?: StyleProp<ViewStyle>;
  topBorder?: boolean;
  setIfAnyModalIsOpen?: (isOpen: boolean) => void;
}

/**
 * Lets the customer name the employee who assisted with an order. `useReferral` holds the state, and knows whether the
 * order can be placed.
 */
export function ReferredByComponent({
  switchValue,
  updateSwitch,
  rmValue,
  setRmCode,
  sipDatesArray,
  containerStyle,
  topBorder = false,
  setIfAnyModalIsOpen,
}: ReferredByComponentProps) {
  const { t } = useTranslation();
  const configs = useStore(state => state.appFirestoreConfigs?.appConfigs);
  const setEuinValidatedObj = useStore(state => state.setEuinValidatedObj);
  const [sheet, setSheet] = useState<'declaration' | 'euin'>();
  const [isTouched, setIsTouched] = useState(false);
  /**
   * The code is complete: the customer has left the field. When the review is mounted again, an existing code counts as
   * complete.
   */
  const [isComplete, setIsComplete] = useState(rmValue !== '');
  /** Cancels the check that starts when the field is left. */
  const cancelValidation = useRef<() => void>(undefined);
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  const formatError = validateRmCode(rmValue).errMsg;
  const checksEuin = Boolean(configs?.euinValidationFlag);
  const mapping = useEuin(rmValue, checksEuin && isComplete && !formatError);
  const isRegistered = mapping.data && isEuinValid(mapping.data, sipDatesArray);
  const isValid = isComplete && !formatError && (!checksEuin || Boolean(isRegistered));
  const employee = isValid
    ? { rmReferralCode: mapping.data?.rmReferralCode ?? rmValue, isEUINValid: true }
    : null;

  const errorKey = (): TextKey | '' => {
    if (isComplete && rmValue === '') return 'referred_by_component.please_enter_employee_code';
    if (formatError) return isTouched || isComplete ? formatError : '';
    if (!isComplete || !checksEuin) return '';
    if (mapping.isFailing) return 'referred_by_component.couldnt_retrive_euin_at_the_moment';
    return isRegistered === false ? 'referred_by_component.invalid_euin_code' : '';
  };
  const errMsg = errorKey();

  // The order's other screens read the employee from the store. This also removes the one of an earlier order.
  useOnChange(employee?.rmReferralCode, () => setEuinValidatedObj(employee));
  // On Android, the keyboard can close while the field keeps the focus.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => listener?.remove();
  }, []);

  const toggle = () => {
    setIsTouched(false);
    if (rmValue === '') setIsComplete(false);
    updateSwitch(!switchValue);
  };
  const changeCode = (code: string) => {
    cancelValidation.current?.();
    setIsTouched(true);
    setIsComplete(false);
    setRmCode(code);
  };
  const validate = () => {
    if (isComplete && mapping.isFailing) mapping.tryAgain();
    setIsComplete(true);
  };
  // The check waits for the press that has left the field. An error that appeared at once would move the button away.
  const leave = () => {
    cancelValidation.current = after(PRESS, validate);
  };
  const openSheet = (which?: typeof sheet) => {
    setSheet(which);
    setIfAnyModalIsOpen?.(which !== undefined);
  };
  const close = () => openSheet();
  return (
    <Box style={[styles.band, topBorder && styles.topBorder, containerStyle]}>
      <CheckBoxField
        title={t('referred_by_component.assisted_by_someone_from_veltra_bank')}
        size={scale(14)}
        checked={switchValue}
        onChecked={toggle}
        checkStyle={{}}
        checkboxKey={ids.assisted_by_someone_checkbox}
      />
      {switchValue && (
        <Box marginTop="spacing16">
          <TextInputField
            ref={field}
            autoFocus={rmValue === ''}
            label={t('common.employee_code')}
            value={rmValue}
            onChangeText={changeCode}
            onBlur={leave}
            read={withoutSpaces}
            maxLength={MAX_CODE_LENGTH}
            autoCorrect={false}
            returnKeyType="done"
            errMsg={errMsg ? t(errMsg) : undefined}
            testId={ids.euin_employee_code_input_field}
          />
          {isValid && checksEuin && (
            <Box style={styles.mark} pointerEvents="none">
              <FontIcon name="check-circle" type="solid" size={scale(16)} color={colors.successColor} />
              <Text variant="text12M" color="successColor">
                {t('referred_by_component.validated')}
              </Text>
            </Box>
          )}
          {configs?.euinTextMsgFlag && (
            <ClickableText
              variant="text12SB"
              color="primaryColor"
              containerStyle={styles.more}
              onPress={() => openSheet('euin')}
              testIdkey={ids.know_more_about_euin}
            >
              {t('referred_by_component.know_more_about_euin')}
            </ClickableText>
          )}
        </Box>
      )}
      {!switchValue && configs?.euinTextMsgFlag && (
        <ContinousTextWithBoldAndLink
          {...tncCommonBoldAndLinkTextStyles}
          textString={t('referred_by_component.i_hereby_confirm_euin_box_checkbox')}
          isSingleLineForBoxView={false}
          mainTextStyle={styles.declaration}
          linkTestIdKeys={[ids.read_more]}
          onLinkPress={() => openSheet('declaration')}
        />
      )}
      <BottomModalWithSingleButton
        isVisible={sheet === 'declaration'}
        onPress={close}
        title={t('auth.declaration')}
        titleStyle={styles.left}
        description={t('referred_by_component.declaration_description')}
        descriptionStyle={styles.left}
      />
      <BottomModalWithSingleButton
        isVisible={sheet === 'euin'}
        onPress={close}
        title={t('referred_by_component.euin_title')}
        titleStyle={styles.left}
        description={t('referred_by_component.euin_description')}
        descriptionStyle={styles.left}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  band: {
    padding: spacing.spacing16,
    borderBottomWidth: scale(8),
    borderColor: colors.balanceBlueBox,
  },
  topBorder: { borderTopWidth: scale(8) },
  mark: {
    position: 'absolute',
    top: scale(18),
    right: scale(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
  },
  more: { marginTop: scale(8), alignSelf: 'flex-start' },
  declaration: { marginTop: scale(8), textAlign: 'left' },
  left: { textAlign: 'left' },
});
