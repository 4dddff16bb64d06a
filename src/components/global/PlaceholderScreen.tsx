import { useRoute } from '@react-navigation/native';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { SafeArea } from '#/components/global/SafeArea';
import { Text } from '#/components/global/Text';

/** Stands in for a journey that is still to be built, so that every way to it can be walked. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const title = name.replaceAll('_', ' ');
  return (
    <SafeArea flex={1} backgroundColor="mainBackground" edges={['bottom']}>
      <PageNavBar title={title} showBorderBottom />
      <Box flex={1} alignItems="center" justifyContent="center">
        <Text variant="text16SB" color="primaryText">
          {title}
        </Text>
        <Text variant="text14" color="greyText" marginTop="spacing8">
          This part of Plenvia is on its way.
        </Text>
      </Box>
    </SafeArea>
  );
}
