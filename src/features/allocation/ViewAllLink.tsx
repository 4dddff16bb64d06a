import { StyleSheet } from 'react-native';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';

const ids = testIds.dashboardFlow.analyticsTab;

/** A link below the first rows of a card, which opens a sheet with all of them. */
export const ViewAllLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <ClickableText
    variant="text14SB"
    color="primaryColor"
    textAlign="center"
    onPress={onPress}
    containerStyle={styles.link}
    testIdkey={ids.dashboard_flow_analytics_accordion_overall_view_all_btn}
  >
    {label}
  </ClickableText>
);

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: scale(16) } });
