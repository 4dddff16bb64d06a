import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { openExternalUrl } from '#/core/navigation/openLink';
import { storePage } from '#/platform/storePage';
import { Box } from '../Box';
import { DualVerticalButtons } from '../buttons/DualButtons';
import FontIcon from '../pictures/FontIcon';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { SwipeableModal } from './SwipeableModal';

const { cta, pages, channel } = analyticsKeys;
const STARS = [1, 2, 3, 4, 5];

interface FeedbackModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks for a star rating, then opens the app's page in the store, where customers can rate it. */
export function FeedbackModal({ isVisible, onClose }: FeedbackModalProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(
    isVisible ? pages.Rate_the_App_Landing_Page : undefined,
    channel.More,
  );
  const [rating, setRating] = useState(0);
  useEffect(() => {
    if (isVisible) setRating(0);
  }, [isVisible]);

  const goToPlayStore = async () => {
    handleClickEvent(cta.Submit_Rating);
    if (await openExternalUrl(storePage)) onClose();
  };
  const postpone = () => {
    handleClickEvent(cta.Ill_do_it_later);
    onClose();
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      alignItems="center"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
    >
      <Text variant="text18SB" textAlign="center">
        {t('common.your_feedback')}
      </Text>
      <Text variant="text14" color="greyText" textAlign="center" marginTop="spacing8">
        {t('common.please_rate_us')}
      </Text>
      <Box flexDirection="row" justifyContent="center" marginVertical="spacing24">
        {STARS.map(star => (
          <TouchableOpacity
            key={star}
            accessibilityRole="radio"
            accessibilityLabel={`${star} / ${STARS.length}`}
            aria-checked={star === rating}
            onPress={() => setRating(star)}
            style={styles.star}
          >
            <FontIcon
              name="star"
              type="solid"
              size={scale(32)}
              color={star <= rating ? colors.starYellow : colors.expectedRiskBg}
            />
            {/* The pale star alone would be invisible in the sun. */}
            {star > rating && (
              <FontIcon name="star" size={scale(32)} color={colors.iconLightGray} style={styles.outline} />
            )}
          </TouchableOpacity>
        ))}
      </Box>
      <DualVerticalButtons
        containerStyle={styles.buttons}
        topButtonLabel={t('common.submit_rating')}
        topButtonDisabled={rating === 0}
        onPressTopButton={goToPlayStore}
        bottomButtonLabel={t('common.do_it_later')}
        onPressBottomButton={postpone}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  star: { padding: scale(8) },
  outline: { position: 'absolute', top: scale(8), left: scale(8) },
  buttons: { width: '100%' },
});
