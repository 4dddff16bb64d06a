import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import type { TextKey } from '#/core/i18n/i18n';
import type { FCServerStatus } from '#/core/types';
import { convertDatetimeHoursADayMontYears, millisecondsOf } from './maintenanceWindow';

const ids = testIds.fcSeverStatus;

interface ServiceList {
  title: TextKey;
  header: TextKey;
  services: TextKey[];
}

const notAvailable: ServiceList = {
  title: 'fc_server_status.not_available',
  header: 'fc_server_status.not_available_header',
  services: [
    'fc_server_status.new_registration',
    'fc_server_status.mpin_reset',
    'fc_server_status.savings_account_balance',
    'fc_server_status.mutual_fund_purchase',
    'fc_server_status.nfo_purchase',
    'fc_server_status.book_deposit',
    'fc_server_status.liquidate_deposits',
    'fc_server_status.nestoras',
    'fc_server_status.re_balancing',
    'fc_server_status.model_portfolio',
  ],
};

const available: ServiceList = {
  title: 'fc_server_status.available',
  header: 'fc_server_status.available_header',
  services: [
    'fc_server_status.mutual_fundr_redemption',
    'fc_server_status.mutual_fund_switch',
    'fc_server_status.investment_profile',
    'fc_server_status.portfolio_view_analytics',
    'fc_server_status.order_history',
    'fc_server_status.CAS_generation',
    'fc_server_status.reports_and_my_family',
  ],
};

interface FCServerStatusModalProps {
  visible: boolean;
  fcServerStatusData: FCServerStatus;
  onPressHandle: () => void;
}

/** Announces a planned upgrade at the bank: how long it takes, which services stop, and which stay available. */
export function FCServerStatusModal({
  visible,
  fcServerStatusData,
  onPressHandle,
}: FCServerStatusModalProps) {
  const { t } = useTranslation();
  const { startTime, endTime } = fcServerStatusData;
  const { startDataTime, endDataTime } = convertDatetimeHoursADayMontYears(
    startTime && millisecondsOf(startTime),
    endTime && millisecondsOf(endTime),
  );
  return (
    <ScrollableSwipeableModal
      isVisible={visible}
      fullWidth
      showsVerticalScrollIndicator
      footer={
        <Box paddingHorizontal="spacing20" paddingTop="spacing16">
          <Button label={t('common.okay')} onPress={onPressHandle} />
        </Box>
      }
    >
      <Box paddingHorizontal="spacing20" gap={4}>
        <Text variant="text14Bold" color="infoText" textAlign="center" {...testID(ids.fc_server_modal_title)}>
          {t('fc_server_status.fc_server_modal_title')}
        </Text>
        <Text
          variant="text14"
          color="infoText"
          marginTop="spacing8"
          {...testID(ids.fc_srever_modal_descprition)}
        >
          {t('fc_server_status.scheduled_upgarde_details')}:
        </Text>
        <Text variant="text14" color="infoText" {...testID(ids.fc_server_status_start_time)}>
          {t('fc_server_status.start')}: {startDataTime}
        </Text>
        <Text variant="text14" color="infoText" {...testID(ids.fc_server_status_end_time)}>
          {t('fc_server_status.end')}: {endDataTime}
        </Text>
      </Box>
      <Box backgroundColor="lightTertiaryPrimary" paddingVertical="spacing10" marginTop="spacing16">
        <Text variant="text18Bold" color="primaryBg" textAlign="center" {...testID(ids.plenvia_services_msg)}>
          <Text variant="text18Bold" color="plenviaRed">
            {t('fc_server_status.plenvia_text')}
          </Text>
          {t('fc_server_status.wealth_services')}
        </Text>
      </Box>
      <RenderDetails data={notAvailable} />
      <RenderDetails data={available} />
    </ScrollableSwipeableModal>
  );
}

function RenderDetails({ data: { title, header, services } }: { data: ServiceList }) {
  const { t } = useTranslation();
  return (
    <Box paddingBottom="spacing8">
      <Box backgroundColor="infoBackgroundColor" paddingVertical="spacing6">
        <Text variant="text14Bold" color="infoText" textAlign="center">
          {t(title)}
        </Text>
      </Box>
      <Box paddingHorizontal="spacing20" paddingVertical="spacing10" gap={6}>
        <Text variant="text14" color="infoText">
          {t(header)}
        </Text>
        {services.map(service => (
          <Box key={service} flexDirection="row">
            <Text variant="text14" color="infoText" style={styles.bullet}>
              •
            </Text>
            <Text variant="text14" color="infoText" flexShrink={1}>
              {t(service)}
            </Text>
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ bullet: { flexShrink: 0, width: 20, textAlign: 'center' } });
