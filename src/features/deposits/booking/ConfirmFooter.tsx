import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { testIds } from '#/components/global/testIds';
import {
  ContinousTextWithBoldAndLink,
  commonOnPressTnC,
} from '#/components/global/text/ContinousTextWithBoldAndLink';
import { withoutTags } from '#/components/global/text/markup';
import { tncCommonBoldAndLinkTextStyles } from '#/components/global/theme/commonStyles';
import { terms_n_condition_fd } from '#/core/constants';

const ids = testIds.fdFlow;

interface ConfirmFooterProps {
  /** Everything except the terms is complete. */
  isReady: boolean;
  isBusy: boolean;
  onTermsOpened: () => void;
  onConfirm: () => void;
}

/** The button that books the deposit. The terms have to be accepted first. */
export function ConfirmFooter({ isReady, isBusy, onTermsOpened, onConfirm }: ConfirmFooterProps) {
  const { t } = useTranslation();
  const [isAccepted, setIsAccepted] = useState(false);
  const terms = t('common.i_accept_tc', { terms_n_condition_link: terms_n_condition_fd });
  const openTerms = () => {
    onTermsOpened();
    commonOnPressTnC(terms_n_condition_fd);
  };
  return (
    <>
      <CheckBoxField
        checked={isAccepted}
        onChecked={() => setIsAccepted(!isAccepted)}
        accessibilityLabel={withoutTags(terms)}
        rightTextView={
          <ContinousTextWithBoldAndLink
            textString={terms}
            linkTestIdKeys={[testIds.commonKeys.terms_and_condition_link]}
            onLinkPress={openTerms}
            {...tncCommonBoldAndLinkTextStyles}
          />
        }
        checkboxKey={ids.review_order_checkbox_tnc}
      />
      <Button
        size="large"
        label={t('common.confirm')}
        disabled={!isAccepted || !isReady}
        isLoading={isBusy}
        onPress={onConfirm}
        buttonKey={ids.review_order_btn}
      />
    </>
  );
}
