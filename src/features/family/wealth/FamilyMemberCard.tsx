import { useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/layout/separators';
import FontIcon from '#/components/global/pictures/FontIcon';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getFirstNameFromString } from '#/components/global/text/strings';
import { colors } from '#/components/global/theme/colors';
import { outlinedCard } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { useBankChange } from '#/core/hooks/useBankCall';
import { shorthandFormatter, shorthandFormatterWithCurrency, truncateDecimal } from '#/core/money/money';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { CardLabelValue } from '#/features/holdings/CardLabelValue';
import { hasPerson, removeChildMember } from '../api';
import { changeAndReload } from '../changeAndReload';
import { NameInitials } from '../NameInitials';
import { childrenKey } from '../queries';
import type { FamilyChildLink } from '../types';
import { familyKeys } from './queries';

const ids = testIds.familyWealthFlow;
const { pages, cta, actions } = analyticsKeys;

interface FamilyMemberCardProps {
  /** Undefined on the customer's own card. */
  member?: FamilyChildLink;
  /** Its index among the members. */
  index?: number;
  holdings?: HoldingsRow;
}

/** One person of the family and their totals. */
export function FamilyMemberCard({ member, index = -1, holdings }: FamilyMemberCardProps) {
  const { t } = useTranslation();
  const ownName = useStore(state => state.user?.name);
  const name = (member ? member.childAppUser?.name : ownName) ?? '';
  return (
    <Box style={styles.card} {...testID(ids.family_member_card)}>
      <Box style={styles.person}>
        <NameInitials name={name} index={index + 1} />
        <Text variant="text14SB" color="primaryText" flex={1} {...testID(ids.family_member_card_username)}>
          {name}
          {!member && (
            <Text variant="text12" color="greyText" {...testID(ids.family_member_card_you)}>
              {` ${t('common.you')}`}
            </Text>
          )}
        </Text>
        {member && <RemoveMember member={member} name={name} index={index} />}
      </Box>
      <Separator marginVertical="spacing0" />
      {/* The cost may be unknown, as it is for inherited units. */}
      {holdings?.totalInvestedAmount || holdings?.totalCurrentValue ? (
        <Figures holdings={holdings} />
      ) : (
        <Text variant="text14" color="greyText">
          {member
            ? t('family_dashboard.no_investments_family_member', { name: getFirstNameFromString(name) })
            : t('family_dashboard.no_investments_self')}
        </Text>
      )}
    </Box>
  );
}

function Figures({ holdings }: { holdings: HoldingsRow }) {
  const { t } = useTranslation();
  const { totalCurrentValue, totalInvestedAmount, absoluteProfitLoss, percentageProfitLoss, xirr } = holdings;
  const amount = (value?: number) => (value ? shorthandFormatterWithCurrency(value) : HYPHEN_PLACEHOLDER);
  return (
    <>
      <Box style={styles.figures}>
        <CardLabelValue
          label={t('family_wealth.market_value')}
          value={amount(totalCurrentValue)}
          labelTestId={ids.family_member_mv}
          valueTestId={ids.family_member_cv}
        />
        <CardLabelValue
          label={t('family_wealth.invested_value')}
          value={amount(totalInvestedAmount)}
          labelTestId={ids.family_member_iv}
          valueTestId={ids.family_member_tia}
        />
      </Box>
      <Separator marginVertical="spacing0" />
      <Box style={styles.figures}>
        <CardLabelValue
          label={t('family_wealth.gain')}
          value={amount(absoluteProfitLoss)}
          changeValue={percentageProfitLoss ? `${shorthandFormatter(percentageProfitLoss)}%` : ''}
          labelTestId={ids.family_member_gain}
          valueTestId={ids.family_member_gain_percent}
        />
        <CardLabelValue
          label={t('family_wealth.xirr')}
          value={xirr ? `${truncateDecimal(xirr)}%` : HYPHEN_PLACEHOLDER}
          labelTestId={ids.family_member_xirr}
          valueTestId={ids.family_member_xirr_value}
        />
      </Box>
    </>
  );
}

/** Removes a member from the family, after the customer has confirmed it. */
function RemoveMember({ member, name, index }: { member: FamilyChildLink; name: string; index: number }) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Family_Wealth_Landing_Page);
  const [isAsking, setIsAsking] = useState(false);

  const askToRemove = () => {
    handleClickEvent(cta.Delete, actions.CTA, {
      indexNumber: index,
      indexValue: name || HYPHEN_PLACEHOLDER,
    });
    setIsAsking(true);
  };
  const [remove, isRemoving] = useBankChange(async () => {
    const { user } = useStore.getState();
    if (!user) return;
    const removal = () => removeChildMember(user.id, member.childId);
    const hasLeft = async () => !(await hasPerson(childrenKey(user.id), member.childId));
    await changeAndReload(removal, familyKeys(user.id, getAccountID(user)), hasLeft);
    setIsAsking(false);
  });
  return (
    <>
      <FontIcon
        name="trash-alt"
        type="light"
        size={scale(18)}
        color={colors.primaryColor}
        onPress={askToRemove}
        accessibilityLabel={`${t('common.delete')} ${name}`}
        testIdKey={ids.family_member_card_deleteicon}
      />
      <BottomModalWithDualButton
        isVisible={isAsking}
        title={<Trans i18nKey="family_dashboard.remove_user" values={{ userName: name }} />}
        leftButtonDisabled={isRemoving}
        onPressLeftButton={() => setIsAsking(false)}
        rightButtonLabel={t('common.yes')}
        rightButtonIsLoading={isRemoving}
        onPressRightButton={remove}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    ...outlinedCard,
    gap: spacing.spacing12,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing12 },
  figures: { flexDirection: 'row', gap: spacing.spacing16 },
});
