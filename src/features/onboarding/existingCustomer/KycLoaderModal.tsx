import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/global/Box';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';

/** Shown while the bank asks the KYC registry, which takes a while. */
export const KycLoaderModal = ({ isVisible }: { isVisible: boolean }) => (
  <SwipeableModal isVisible={isVisible} swipeDirection={null} alignItems="center">
    <ActivityIndicator aria-hidden size="large" color={colors.primaryColor} />
    <Text variant="text18SB" color="primaryText" marginTop="spacing16">
      Great!
    </Text>
    <Text variant="text14" color="greyText" marginTop="spacing4">
      Checking your KYC status
    </Text>
    <Box
      backgroundColor="lightTertiaryViolet"
      borderRadius="radius16"
      paddingHorizontal="spacing16"
      paddingVertical="spacing8"
      marginTop="spacing16"
    >
      <Text variant="text12" color="primaryText">
        This usually takes up to 2 minutes
      </Text>
    </Box>
  </SwipeableModal>
);
