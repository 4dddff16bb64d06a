import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { cacheService, localAuthKeys } from '#/core/cache';
import { shorthandFormatter } from '#/core/money/money';

const DO_NOT_SHOW = 'include_mutual_funds_held_with_VELTRA_bank_do_not_show_this_again_checkbox';

interface MutualFundNoteModalProps {
  isVisible: boolean;
  onClose: () => void;
  totalMF?: number | null;
}

/**
 * Explains where mutual funds of a demat account appear. Only its button closes it. The customer can hide it for good.
 */
export function MutualFundNoteModal({ isVisible, onClose, totalMF }: MutualFundNoteModalProps) {
  const { t } = useTranslation();
  const [doNotShowAgain, setDoNotShowAgain] = useState(false);
  const close = async () => {
    if (doNotShowAgain) await cacheService.set(localAuthKeys.isDoNotShowThisAgainDematNoteModel, true);
    onClose();
  };
  return (
    <SwipeableModal isVisible={isVisible} swipeDirection={null} alignItems="stretch">
      <Text variant="text18SB" color="primaryText">
        {t('common.please_note')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing8" marginBottom="spacing16">
        {t('common.mutual_fund_reflect_note', { amount: shorthandFormatter(totalMF ?? 0) })}
      </Text>
      <CheckBoxField
        checked={doNotShowAgain}
        onChecked={() => setDoNotShowAgain(!doNotShowAgain)}
        title={t('common.do_not_show_this_again')}
        {...testID(DO_NOT_SHOW)}
      />
      <Button size="large" label={t('common.okay')} onPress={close} />
    </SwipeableModal>
  );
}
