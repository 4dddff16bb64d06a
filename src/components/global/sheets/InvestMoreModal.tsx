import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { GoalInvestMoreIcon } from '#/icons';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import { scale } from '../theme/scale';
import { SwipeableModal } from './SwipeableModal';

const { Unmapped_Investment_pageName, Goals_pageName, _suffix_Overview } = analyticsKeys.pages;

/** The goal type for holdings that belong to no goal. */
const UNMAPPED = 1;

interface InvestMoreModalProps {
  isVisible: boolean;
  onClose: () => void;
  goalId: number;
  goalItem: { type?: number };
}

/** Leads to the funds. What the customer buys there goes into this goal. */
export function InvestMoreModal({ isVisible, onClose, goalId, goalItem }: InvestMoreModalProps) {
  const { t } = useTranslation();
  const page = goalItem.type === UNMAPPED ? Unmapped_Investment_pageName : Goals_pageName;
  const { handleClickEvent } = useHandleAdobeEvents(`${page}${_suffix_Overview}`);

  const goToInvestScreen = () => {
    handleClickEvent(analyticsKeys.cta.Search_Funds);
    pushOnce('diy_journey', { screen: 'filter', params: { goalItemId: goalId } });
    onClose();
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      alignItems="center"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <GoalInvestMoreIcon />
      <Text
        variant="text14M"
        lineHeight={scale(25)}
        textAlign="center"
        marginTop="spacing20"
        style={styles.text}
      >
        {t('dashboard_goals.rebalancing_invest_more')}
      </Text>
      <Text
        variant="text14"
        textAlign="center"
        marginTop="spacing8"
        marginBottom="spacing24"
        style={styles.text}
      >
        {t('dashboard_goals.rebalancing_invest_more_subText')}
      </Text>
      <Button
        label={t('dashboard_goals.rebalancing_search_fund')}
        onPress={goToInvestScreen}
        style={styles.button}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({ text: { width: '90%' }, button: { width: '100%' } });
