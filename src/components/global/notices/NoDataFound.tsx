import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { NoSearchResults } from '#/icons';
import { LiveRegion } from '../../LiveRegion';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { scale } from '../theme/scale';

interface NoDataFoundProps {
  /** Moves the title down, for the list of a customer's plans. */
  isSipScreen?: boolean;
  /** The search for schemes found nothing. */
  message?: boolean;
  goal?: boolean;
  /** The search for funds: with a picture and a hint. */
  isJourneyFromDiy?: boolean;
  /** A translation key, or a text. */
  dynamicMessage?: string;
}

const ids = testIds.noDataFoundKey;

function titleOf({ goal, isJourneyFromDiy, dynamicMessage, message }: NoDataFoundProps): string {
  if (goal) return 'common.no_goal_found';
  if (isJourneyFromDiy) return 'common.no_results_found';
  if (dynamicMessage) return dynamicMessage;
  return message ? 'common.we_cound_not_find_any_scheme' : 'common.no_data_found';
}

function titleKeyOf({ goal, isJourneyFromDiy }: NoDataFoundProps) {
  if (goal) return ids.goal_no_data_found;
  return isJourneyFromDiy ? ids.journey_from_diy_no_data_found : ids.no_data_found;
}

/** The empty state of a list or a search. */
export function NoDataFound(props: NoDataFoundProps) {
  const { t } = useTranslation();
  const translateIfKey = useTranslateIfKey();
  const { isSipScreen, goal, isJourneyFromDiy } = props;
  const title = translateIfKey(titleOf(props));
  const paddingTop = isJourneyFromDiy ? 'spacing16' : 'spacing35';
  return (
    <LiveRegion announcement={title} style={styles.notice}>
      {isJourneyFromDiy && (
        <Box paddingTop="spacing20">
          <NoSearchResults />
        </Box>
      )}
      <Text
        variant={goal ? 'text16SemiBold' : 'text18B'}
        textAlign="center"
        paddingTop={isSipScreen ? 'spacing100' : paddingTop}
        {...testID(titleKeyOf(props))}
      >
        {title}
      </Text>
      {isJourneyFromDiy && (
        <Box paddingTop="spacing4">
          <Text
            variant="text12"
            color="lightPlaceHolder"
            textAlign="center"
            {...testID(ids.from_diy_please_try_searching)}
          >
            {t('common.please_try_searching')}
          </Text>
          <Text
            variant="text12"
            color="lightPlaceHolder"
            textAlign="center"
            {...testID(ids.from_diy_mutual_fund_scheme)}
          >
            {t('common.mutual_fund_scheme')}
          </Text>
        </Box>
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: scale(20) },
});
