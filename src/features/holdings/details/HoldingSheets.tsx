import { useTranslation } from 'react-i18next';
import { AdvisoryModal } from '#/components/global/sheets/AdvisoryModal';
import {
  BottomModalWithDualButton,
  BottomModalWithSingleButton,
} from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { mfCentralLink } from '#/core/constants';
import { openLink } from '#/core/navigation/openLink';
import { UpdateNominee } from '#/features/nominees/UpdateNominee';
import { TransactionsModal } from '../TransactionsModal';
import type { HoldingOrders } from '../useHoldingTransactions';

export type HoldingSheet =
  | 'transactions'
  | 'nominee'
  | 'dayChange'
  /** For advisory customers, who can't order in the app. */
  | 'advisory'
  /** For holdings that are held elsewhere, and have to be sold there. */
  | 'heldElsewhere';

interface HoldingSheetsProps {
  open?: HoldingSheet;
  onClose: () => void;
  orders: HoldingOrders;
}

/** All sheets on the page of a holding. */
export function HoldingSheets({ open, onClose, orders }: HoldingSheetsProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Holdings_Scheme_Detail_page);
  const accept = () => {
    handleClickEvent(analyticsKeys.cta.Okay);
    onClose();
  };
  const sellElsewhere = () => {
    onClose();
    openLink(mfCentralLink);
  };
  return (
    <>
      <TransactionsModal isVisible={open === 'transactions'} onClose={onClose} {...orders} />
      <UpdateNominee isVisible={open === 'nominee'} onClose={onClose} />
      <AdvisoryModal isVisible={open === 'advisory'} submitBtn={accept} />
      <BottomModalWithSingleButton
        isVisible={open === 'dayChange'}
        title={t('sell.understanding_1_day_change')}
        titleKey={testIds.sipCalendar.my_sip_day_changes_modal_title}
        titleStyle={{ textAlign: 'left' }}
        description={t('sell.understanding_1_day_change_subheading')}
        descriptionStyle={{ textAlign: 'left' }}
        onPress={onClose}
        onClose={onClose}
      />
      <BottomModalWithDualButton
        isVisible={open === 'heldElsewhere'}
        description={t('dashboard_holding.mf_central_redirection_details')}
        leftButtonLabel={t('common.ill_do_later')}
        onPressLeftButton={onClose}
        rightButtonLabel={t('common.continue')}
        onPressRightButton={sellElsewhere}
        onClose={onClose}
      />
    </>
  );
}
