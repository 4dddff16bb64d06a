import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getIcons } from '../icons';

/** The header of the screens that verify the customer's mobile number. */
export function OnboardingHeader({ buttonLabel = '' }: { buttonLabel?: string }) {
  const navigation = useNavigation();
  const { arrowBack: Arrow } = getIcons(useSdkTheme().theme.dark);
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingBottom={12}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Back"
        onPress={goBack}
        style={{ paddingHorizontal: 20, paddingVertical: 16 }}
      >
        <Arrow />
      </Pressable>
      <Box marginHorizontal={20}>
        <Text font="semibold" size="xsmall" color="PRIMARY.500" align="center">
          {buttonLabel}
        </Text>
      </Box>
    </Box>
  );
}
