import { useTranslation } from 'react-i18next';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { colors } from '#/components/global/theme/colors';
import { tncAndCommissionTextAndLinkStyles } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { textVariants } from '#/components/global/theme/textVariants';
import { useStore } from '#/core/store';
import { CutOffTimeIcon } from '#/icons';

interface CutTimeModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains the cut-off time, until when an order gets today's price. */
export function CutTimeModal({ isVisible, onClose }: CutTimeModalProps) {
  const { t } = useTranslation();
  const isNewRule = useStore(state => state.appFirestoreConfigs?.appConfigs?.newSebiCutOffMsg);
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      onClose={onClose}
      onPress={onClose}
      headerIcon={<CutOffTimeIcon style={{ marginBottom: spacing.spacing20 }} />}
      headerStyle={{ paddingBottom: scale(24) }}
      title={t('sell.understanding_cut_off_time')}
      {...(isNewRule
        ? {
            body: (
              <ContinousTextWithBoldAndLink
                {...tncAndCommissionTextAndLinkStyles}
                textString={t('sell.understanding_cut_off_modal_msg')}
                isSingleLineForBoxView={false}
                boldTextStyle={{ ...textVariants.text14SB, color: colors.text_600 }}
              />
            ),
          }
        : {
            description:
              t('sell.understanding_cut_off_time_paragraphs') +
              t('sell.understanding_cut_off_time_paragraphs2'),
            descriptionStyle: { textAlign: 'left' },
          })}
    />
  );
}
