import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import type { TransactionGroup } from '../orderApi';
import { fundCount, GroupFunds } from './GroupFunds';
import { isLinked, type Row } from './GroupRow';

interface ViewMoreModalProps {
  isVisible: boolean;
  /** Stays while the sheet slides away. */
  viewMoreData?: Row;
  isRebalancingFlag: boolean;
  onVerifyBtn: (group: TransactionGroup) => void;
  closeViewMore: () => void;
}

/** All funds of a long group. */
export function ViewMoreModal({
  isVisible,
  viewMoreData,
  isRebalancingFlag,
  onVerifyBtn,
  closeViewMore,
}: ViewMoreModalProps) {
  const { t } = useTranslation();
  const { funds = [], group } = viewMoreData ?? {};
  return (
    <SwipeableModal
      isVisible={isVisible}
      onBackdropPress={closeViewMore}
      onSwipeComplete={closeViewMore}
      alignItems="flex-start"
    >
      <Box width="100%">
        <Text variant="text18SB" color="primaryText" marginBottom="spacing12">
          {`Total ${fundCount(funds)}`}
        </Text>
        {group && (
          <Box backgroundColor="tagLightYellow" padding="spacing12" borderRadius="radius8">
            <Text variant="text12" color={isLinked(group) ? 'reddishBrown' : 'redbg'}>
              {group.msg}
            </Text>
          </Box>
        )}
        <GroupFunds funds={funds} isTagged={isRebalancingFlag} />
        <Button
          size="large"
          label={t(group ? 'otp_confirmation.verify' : 'common.okay')}
          disabled={group && !isLinked(group)}
          onPress={() => (group ? onVerifyBtn(group) : closeViewMore())}
        />
      </Box>
    </SwipeableModal>
  );
}
