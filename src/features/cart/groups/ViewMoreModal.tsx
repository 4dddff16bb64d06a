import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import type { TransactionGroup } from '../orderApi';
import { fundCount, GroupFunds } from './GroupFunds';
import { type GroupRowData, hasContactDetails } from './GroupRow';

interface ViewMoreModalProps {
  isVisible: boolean;
  /** Keeps its value while the sheet slides away. */
  viewMoreData?: GroupRowData;
  isRebalancingFlag: boolean;
  canVerify: boolean;
  onVerifyBtn: (group: TransactionGroup) => void;
  closeViewMore: () => void;
}

/** All funds of a long group. */
export function ViewMoreModal({
  isVisible,
  viewMoreData,
  isRebalancingFlag,
  canVerify,
  onVerifyBtn,
  closeViewMore,
}: ViewMoreModalProps) {
  const { t } = useTranslation();
  const { funds = [], group } = viewMoreData ?? {};
  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      onBackdropPress={closeViewMore}
      onSwipeComplete={closeViewMore}
      swipeDirection="down"
      isDraggedByTop
      header={
        <Text variant="text18SB" color="primaryText" marginBottom="spacing12">
          {`Total ${fundCount(funds)}`}
        </Text>
      }
      footer={
        <Box marginTop="spacing16">
          <Button
            size="large"
            label={t(group ? 'otp_confirmation.verify' : 'common.okay')}
            disabled={group && !(hasContactDetails(group) && canVerify)}
            onPress={() => (group ? onVerifyBtn(group) : closeViewMore())}
          />
        </Box>
      }
    >
      {group && (
        <Box backgroundColor="tagLightYellow" padding="spacing12" borderRadius="radius8">
          <Text variant="text12" color={hasContactDetails(group) ? 'reddishBrown' : 'redbg'}>
            {group.msg}
          </Text>
        </Box>
      )}
      <GroupFunds isDivided funds={funds} isTagged={isRebalancingFlag} />
    </ScrollableSwipeableModal>
  );
}
