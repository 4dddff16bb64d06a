import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { ContinousTextWithBoldAndLink } from '#/components/global/text/ContinousTextWithBoldAndLink';
import { cutOffMsgBoldAndLinkTextStyles } from '#/components/global/theme/commonStyles';
import { useStore } from '#/core/store';
import { CutTimeModal } from '#/features/cart/CutTimeModal';
import type { OrderKind } from './fromHolding/review/order';

const ids = testIds.cutOffTextId;

interface CutoffMessageProps {
  /** The kind of order form around it. */
  type: OrderKind | 'diy';
}

/** Shows the cut-off time for today's orders. A press explains it. */
export function CutoffMessage({ type }: CutoffMessageProps) {
  const { t } = useTranslation();
  const isNewRule = useStore(state => state.appFirestoreConfigs?.appConfigs?.newSebiCutOffMsg);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const openInfo = () => setIsInfoOpen(true);
  return (
    <Box>
      {isNewRule ? (
        <ContinousTextWithBoldAndLink
          textString={t('sell.cut_off_msg')}
          isSingleLineForBoxView={false}
          linkTestIdKeys={[ids.order_cut_off + type]}
          onLinkPress={openInfo}
          {...cutOffMsgBoldAndLinkTextStyles}
        />
      ) : (
        <Text variant="text12" color="greyText" textAlign="center" {...testID(ids.cut_off_modal + type)}>
          <Text variant="text12" color="greyText" {...testID(ids.order_sell_text + type)}>
            {`${t('sell.order_will_be_processed_as_per_the')} `}
          </Text>
          <Text
            variant="text12SB"
            color="primaryColor"
            onPress={openInfo}
            {...testID(ids.order_cut_off + type)}
          >
            {t('sell.cut_off_time')}
          </Text>
          <Text variant="text12" color="greyText" {...testID(ids.order_fund_category + type)}>
            {` ${t('sell.for_each_fund_category')}`}
          </Text>
        </Text>
      )}
      <CutTimeModal isVisible={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </Box>
  );
}
