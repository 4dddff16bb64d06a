import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { Separator } from '#/components/global/layout/separators';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { withoutSpaces } from '#/components/global/text/strings';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { MAX_CODE_LENGTH, validateRmCode } from './rules';

const ids = testIds.assistedComp;
const { pages, cta } = analyticsKeys;

interface AssistedByModalProps {
  isVisible: boolean;
  /** The current code. */
  rmRefCode: string;
  /** Called with a code in the right format, or an empty one. */
  onProceedClick: (code: string) => void;
  onCancel: () => void;
  isFromOnBoarding?: boolean;
  /** Also asks for the branch. Then the code may be left out. */
  isBankBranchRequired?: boolean;
  /** Shown below the field. It depends on the typed code. */
  branch?: (code: string, isWrong: boolean) => ReactNode;
}

/** The sheet for the code of the employee who helped. Only its buttons close it. */
export function AssistedByModal({
  isVisible,
  rmRefCode,
  onProceedClick,
  onCancel,
  isFromOnBoarding = false,
  isBankBranchRequired,
  branch,
}: AssistedByModalProps) {
  const { t } = useTranslation();
  /** Undefined until something is typed. Until then, the current code is shown. */
  const [typed, setTyped] = useState<string>();
  const code = typed ?? rmRefCode;
  const { errMsg } = code ? validateRmCode(code, isFromOnBoarding) : { errMsg: '' as const };

  const proceed = () => {
    if (errMsg) return;
    setTyped(undefined);
    onProceedClick(code);
  };
  const cancel = () => {
    setTyped(undefined);
    onCancel();
  };
  return (
    <BottomModalWithDualButton
      isVisible={isVisible}
      trackingPageName={pages.Employee_Code_Modal}
      title={t('common.referred_by')}
      titleKey={ids.assisted_by_in_modal}
      titleStyle={{ textAlign: 'left' }}
      description={t('common.please_enter_the_employee_code')}
      descriptionKey={ids.assisted_modal_description_text}
      descriptionStyle={{ textAlign: 'left' }}
      headerStyle={{ paddingBottom: 24 }}
      body={
        <Box marginTop="spacing20">
          <TextInputField
            label={t('common.employee_code')}
            value={code}
            onChangeText={setTyped}
            read={withoutSpaces}
            maxLength={MAX_CODE_LENGTH}
            // During the sign-up, codes aren't converted to capitals.
            autoCapitalize={isFromOnBoarding ? undefined : 'characters'}
            autoCorrect={false}
            errMsg={errMsg ? t(errMsg) : undefined}
            testId={ids.employee_code_editable}
          />
          {branch && <Separator marginVertical="spacing0" marginTop="spacing16" />}
          {branch?.(code, errMsg !== '')}
        </Box>
      }
      leftButtonLabel={t('common.cancel')}
      leftButtonKey={ids.assited_by_modal_cancel_button}
      trackingLeftButtonName={cta.Cancel}
      onPressLeftButton={cancel}
      rightButtonLabel={t('common.proceed')}
      rightButtonKey={ids.assited_by_modal_proceed_button}
      rightButtonDisabled={!isBankBranchRequired && code === ''}
      trackingRightButtonName={cta.Proceed}
      onPressRightButton={proceed}
    />
  );
}
