import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { launchInAppReview } from './launchInAppReview';
import { type Tracked, trackingRoute } from './tracking';

const TEXTS: Record<Tracked, [title: TextKey, description: TextKey]> = {
  sameDaySip: ['goal.for_same_day_sip_orders', 'goal.visit_systematic_calendar_to_track_your_same_day_sips'],
  sip: ['goal.for_sip_orders', 'goal.visit_systematic_calendar_to_track_your_sips'],
  lumpsum: ['goal.for_lumpsum_orders', 'goal.visit_order_History_to_track_your_lumpsum_investment_orders'],
};

interface OrderStatusModalProps {
  isVisible: boolean;
  kinds: Tracked[];
  onClose: () => void;
}

/** Leads to the screens where each kind of order can be tracked. */
export function OrderStatusModal({ isVisible, kinds, onClose }: OrderStatusModalProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const open = (kind: Tracked) => {
    onClose();
    after(GLOBAL_TIMEOUT, () =>
      launchInAppReview(() => {
        if (navigation.isFocused()) pushOnce(trackingRoute(kind), { isFlowFromStatusScreen: true });
      }),
    );
  };
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      title={t('order_status.order_status')}
      onClose={onClose}
      onPress={onClose}
      body={kinds.map((kind, index) => {
        const [title, description] = TEXTS[kind];
        return (
          <TouchableOpacity key={kind} accessibilityRole="link" onPress={() => open(kind)}>
            <Box
              flexDirection="row"
              alignItems="center"
              paddingVertical="spacing16"
              borderColor="separatorColor"
              borderTopWidth={index ? 1 : 0}
            >
              <Box flex={1} gap={4}>
                <Text variant="text16SB" color="primaryText">
                  {t(title)}
                </Text>
                <Text variant="text14" color="greyText">
                  {t(description)}
                </Text>
              </Box>
              <ArrowRight strokeColor={colors.greyText} />
            </Box>
          </TouchableOpacity>
        );
      })}
    />
  );
}
