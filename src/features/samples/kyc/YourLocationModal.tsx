/*
 * Shows a location in a sheet over the current screen, with a button to use it. The place is fixed
 * text; the position of the device isn't read. The parent owns the visibility: the sheet reports
 * that it should close and waits for the new `isVisible`.
 */
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ListRow } from '#/components/global/lists/ListRow';
import FontIcon from '#/components/global/pictures/FontIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';

interface YourLocationModalProps {
  isVisible: boolean;
  /**
   * Called after a press on the backdrop and after a completed swipe. The parent has to set
   * `isVisible` to false in response, since no state in here does so.
   */
  onClose: () => void;
}

export function YourLocationModal({ isVisible, onClose }: YourLocationModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal
      topPaddingNone
      alignItems="center"
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Text accessibilityRole="header" variant="text18SB" color="primaryText" marginTop="spacing20">
        {t('kyc.your_location')}
      </Text>
      <Box width="100%">
        <ListRow
          icon={<FontIcon name="location-crosshairs" size={20} color={colors.primaryColor} />}
          title="Jipmer Campus"
          subTitle={t('kyc.jipmer_campus')}
          showSeparator={false}
        />
        <Button size="large" label={t('kyc.use_this_location')} />
      </Box>
    </SwipeableModal>
  );
}
