import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FocusAwareStatusBar } from '#/components/global/bars/FocusAwareStatusBar';
import { PageNavBarIconButton } from '#/components/global/bars/PageNavBar';
import { SafeArea } from '#/components/global/layout/SafeArea';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { ntb_account_form_url } from '#/core/constants';
import { goBack } from '#/core/navigation/navigation';
import { WebView } from './WebView';

/** The bank's form for a new savings account. */
export const TestLink = () => (
  <SafeArea flex={1} backgroundColor="mainBackground" edges={['bottom']}>
    <HeaderBar title="Take me to Plenvia" />
    <WebView source={{ uri: ntb_account_form_url }} />
  </SafeArea>
);

const HeaderBar = ({ title }: { title: string }) => (
  <FocusAwareStatusBar background="splashBg">
    <Box flexDirection="row" alignItems="center" minHeight={60} paddingHorizontal="spacing16">
      <Box style={styles.end}>
        <PageNavBarIconButton icon="times" color="mainBackground" onPress={goBack} />
      </Box>
      <Text variant="text18Bold" color="mainBackground" flex={1} textAlign="center" numberOfLines={1}>
        {title}
      </Text>
      <Box style={styles.end} />
    </Box>
  </FocusAwareStatusBar>
);

const styles = StyleSheet.create({
  // Equal widths at both ends keep the title centred.
  end: { width: scale(40), alignItems: 'flex-start' },
});
