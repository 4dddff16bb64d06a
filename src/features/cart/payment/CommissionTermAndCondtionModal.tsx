import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { modalVisibleTimeDelay } from '#/components/global/globalTimeDelay';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { tncAndCommissionTextAndLinkStyles } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { crashlyticsMessages, logBreadcrumb, logErrorToCrashlytics } from '#/core/analytics/crash';
import { commission_structure_scheme_wise } from '#/core/constants';
import { errors } from '#/core/errors';
import type { TextKey } from '#/core/i18n/i18n';
import { openExternalUrl } from '#/core/navigation/openLink';
import { useStore } from '#/core/store';
import { DisclosureTable } from './DisclosureTable';

const ids = testIds.commission_term_condition_modal;

/** The sheet's sections, by index. */
const TERMS = 0;
export const COMMISSION = 1;
const NONE = -1;

interface CommissionTermAndCondtionModalProps {
  isVisible: boolean;
  onClose: () => void;
  onAccept: () => void;
  /** The section that is open at first. -1 while the sheet is closed. */
  itemActiveIndex: number;
}

/** The terms that a customer has to accept before an order, with the bank's commissions. */
export function CommissionTermAndCondtionModal(props: CommissionTermAndCondtionModalProps) {
  const { isVisible, onClose, onAccept, itemActiveIndex } = props;
  const { t } = useTranslation();
  const [shown, setShown] = useState({ requested: NONE, section: NONE });
  if (itemActiveIndex !== shown.requested) {
    // The section stays open while the sheet slides away.
    setShown({
      requested: itemActiveIndex,
      section: itemActiveIndex === NONE ? shown.section : itemActiveIndex,
    });
  }
  const toggle = (section: number) =>
    setShown({ ...shown, section: section === shown.section ? NONE : section });
  const openLink = (url: string) => {
    onClose();
    modalVisibleTimeDelay(async () => {
      if (await openExternalUrl(url)) logBreadcrumb(`${crashlyticsMessages.url_opened}: ${url}`);
      else logErrorToCrashlytics(new Error(`${errors.doNotKnowHowToOpenURL}: ${url}`));
    });
  };
  const section = (index: number, label: TextKey, children: ReactNode) => (
    <Section label={t(label)} isOpen={shown.section === index} onToggle={() => toggle(index)}>
      {children}
    </Section>
  );
  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      swipeDirection="down"
      isDraggedByTop
      showsVerticalScrollIndicator
      height="96%"
      header={
        <Box width="100%" marginBottom="spacing12" gap={scale(4)}>
          <Text variant="text18SB" color="primaryText">
            {t('commission_term_condtion_modal.review_and_accept')}
          </Text>
          <Text variant="text14" color="greyText">
            {t('commission_term_condtion_modal.commission_trem_condtion_subtitile')}
          </Text>
        </Box>
      }
      footer={
        <DualHorizontalButtons
          containerStyle={{ paddingTop: scale(16) }}
          leftButtonLabel={t('common.decline')}
          onPressLeftButton={onClose}
          rightButtonLabel={t('common.accept')}
          onPressRightButton={onAccept}
        />
      }
    >
      {section(
        TERMS,
        'commission_term_condtion_modal.terms_and_condition',
        <TermAndCondtion onClickTextLink={openLink} />,
      )}
      <Box height={1} backgroundColor="separatorColor" />
      {section(
        COMMISSION,
        'commission_term_condtion_modal.disclosure_of_commission',
        <DisclosureData onClickTextLink={openLink} />,
      )}
    </ScrollableSwipeableModal>
  );
}

interface SectionProps {
  label: string;
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
}

function Section({ label, isOpen, onToggle, children }: SectionProps) {
  return (
    <>
      <CollapsibleHeading
        isOpen={isOpen}
        onPress={onToggle}
        style={{ paddingVertical: spacing.spacing16 }}
        {...testID(`${ids.accordian_item_label_toggle_btn}_${label}`)}
      >
        <Text
          variant="text16SB"
          color="primaryText"
          flex={1}
          {...testID(`${ids.accordian_item_label}_${label}`)}
        >
          {label}
        </Text>
      </CollapsibleHeading>
      {isOpen && <Box {...testID(ids.accordian_item_content)}>{children}</Box>}
    </>
  );
}

/** The links of the terms, in their order. */
const TERMS_LINKS = [
  ids.commision_structure_personal_invest_mutual_funds,
  ids.commision_structure_ndml,
  ids.commision_structure_camskra,
  ids.commision_structure_cvlkra,
  ids.commision_structure_personal_invest_mutual_funds,
];

interface LinkedTextProps {
  onClickTextLink: (url: string) => void;
}

function TermAndCondtion({ onClickTextLink }: LinkedTextProps) {
  const { t } = useTranslation();
  const isNewRule = useStore(state => state.appFirestoreConfigs?.appConfigs?.newSebiCutOffMsg);
  return (
    <ContinousTextWithBoldAndLink
      {...tncAndCommissionTextAndLinkStyles}
      textString={t(
        isNewRule
          ? 'commission_term_condtion_modal.term_and_condition_mutual_fund_order_execution_v1'
          : 'commission_term_condtion_modal.term_and_condition_mutual_fund_order_execution',
      )}
      isSingleLineForBoxView={false}
      linkTestIdKeys={TERMS_LINKS}
      onLinkPress={onClickTextLink}
    />
  );
}

function DisclosureData({ onClickTextLink }: LinkedTextProps) {
  const { t } = useTranslation();
  const content = useStore(state => state.appFirestoreConfigs?.appConfigs?.commission_content);
  return (
    <>
      <Text
        variant="text14"
        color="text_600"
        marginBottom="spacing16"
        {...testID(ids.disclosure_of_commission_text_before_table)}
      >
        {t('commission_term_condtion_modal.disclosure_of_commission_text_before_table')}
      </Text>
      <DisclosureTable monthText={content?.monthText} />
      <ContinousTextWithBoldAndLink
        {...tncAndCommissionTextAndLinkStyles}
        textString={t('commission_term_condtion_modal.disclosure_of_commissionlast_part', {
          clickherePdfLink: content?.clickHerePdfUrl || commission_structure_scheme_wise,
        })}
        isSingleLineForBoxView={false}
        linkTestIdKeys={[ids.disclosure_of_commission_text_after_table]}
        onLinkPress={onClickTextLink}
      />
    </>
  );
}
