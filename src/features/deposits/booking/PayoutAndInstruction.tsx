import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { DropDownControl } from '#/components/global/fields/DropDownControl';
import { ChoiceSheet } from '#/components/global/sheets/ChoiceSheet';
import { testIds } from '#/components/global/testIds';
import { frequencyOptions } from '../summary';
import { type DepositForm, instructionsFor, isDaysOnly, ON_MATURITY, payoutText } from './form';
import type { DepositOptions, InstructionName } from './options';

const ids = testIds.fdFlow;

interface PayoutFieldProps {
  form: DepositForm;
  onChange: (payout: string) => void;
}

/** When interest is paid. */
export function PayoutField({ form, onChange }: PayoutFieldProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [picked, setPicked] = useState(form.payout);
  const open = () => {
    setPicked(form.payout);
    setIsOpen(true);
  };
  const confirm = () => {
    setIsOpen(false);
    onChange(picked);
  };
  return (
    <>
      <DropDownControl
        label={t('fd.interest_instruction_mod')}
        value={t(payoutText(form.payout))}
        onPress={open}
        testIdKey={ids.payment_block_onmaturity_btn}
        textTestId={ids.payment_block_interest_payout_label}
      />
      <ChoiceSheet
        isVisible={isOpen}
        title={t('fd.interest_instruction_mod')}
        subTitle={t('fd.interest_instruction_mod_sub_header')}
        choices={frequencyOptions.map(({ value, isDuringTerm }, index) => ({
          value,
          label: t(payoutText(value)),
          isDisabled: isDuringTerm && form.kind === 'FD' && isDaysOnly(form.tenure),
          testIdKey: ids.fd_interest_payout_radio_btn + index,
        }))}
        chosen={picked}
        onChoose={setPicked}
        onClose={() => setIsOpen(false)}
      >
        <Button
          label={t('common.confirm')}
          onPress={confirm}
          buttonKey={ids.fd_interest_payable_confirm_btn}
        />
      </ChoiceSheet>
    </>
  );
}

interface InstructionFieldProps {
  form: DepositForm;
  options: DepositOptions;
  onChange: (instruction: InstructionName) => void;
}

/** What happens to the money at maturity. */
export function InstructionField({ form, options, onChange }: InstructionFieldProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const { kind, payout, instruction } = form;
  const labelOf = (name: InstructionName) => options.DEPOSITDETAILSACTIONONMATURITY[name].label;
  const example =
    payout === ON_MATURITY ? t('fd.renew_principal_and_interest') : t('fd.renew_principal_only');
  const close = () => setIsOpen(false);
  return (
    <>
      <DropDownControl
        keepsLabel
        label={t('fd.maturity_instruction_mod')}
        name={kind === 'RD' ? t('fd.maturity_instruction') : example}
        value={instruction && labelOf(instruction)}
        onPress={() => setIsOpen(true)}
        testIdKey={kind === 'RD' ? ids.rd_maturity_text2 : ids.interest_title_key2}
        textTestId={
          instruction
            ? ids.defposit_payment_block_text_selectedInstruction
            : ids.defposit_payment_block_text_renew_principal_or_principal_interest
        }
      />
      <ChoiceSheet
        isVisible={isOpen}
        title={t('fd.maturity_instruction_mod')}
        titleKey={kind === 'RD' ? ids.rd_maturity_title1 : undefined}
        subTitle={t('fd.maturity_instruction_mod_sub_header', { depositType: kind })}
        choices={instructionsFor(form).map(value => ({
          value,
          label: labelOf(value),
          testIdKey: ids.fd_maturity_title4,
        }))}
        chosen={instruction}
        onChoose={onChange}
        onClose={close}
      >
        <Button
          label={t('common.confirm')}
          onPress={close}
          buttonKey={kind === 'RD' ? ids.rd_maturity_title3 : ids.fd_maturity_instruction_confirm_btn}
        />
      </ChoiceSheet>
    </>
  );
}
