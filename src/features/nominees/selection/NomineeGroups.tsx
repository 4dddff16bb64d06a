import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { InvestorNominee } from '#/bank/nominees/types';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { CardWithCheckbox } from './CardWithCheckbox';

interface NomineeGroupsProps {
  nominees: InvestorNominee[];
  isTicked: (nominee: InvestorNominee) => boolean;
  onTick: (nominee: InvestorNominee) => void;
  onEdit: (nominee: InvestorNominee) => void;
}

/** The nominees in two groups: those of the bank account, and those that were added in the app. */
export function NomineeGroups({ nominees, isTicked, onTick, onEdit }: NomineeGroupsProps) {
  const { t } = useTranslation();
  const groups = [
    {
      title: t('auth.nominee_linked_header'),
      members: nominees.filter(({ isSyncedViaBank }) => isSyncedViaBank),
    },
    {
      title: t('auth.nominee_added_header'),
      members: nominees.filter(({ isSyncedViaBank }) => !isSyncedViaBank),
    },
  ];
  return groups
    .filter(({ members }) => members.length > 0)
    .map(({ title, members }) => (
      <Box key={title} marginBottom="spacing12">
        <Text variant="text12M" color="greyText" style={styles.band}>
          {title}
        </Text>
        {members.map((nominee, index) => (
          <CardWithCheckbox
            key={nominee.nomineeId}
            items={nominee}
            isChecked={isTicked(nominee)}
            handleCheck={() => onTick(nominee)}
            onEditing={() => onEdit(nominee)}
            hideTopBorder={index === 0}
          />
        ))}
      </Box>
    ));
}

const styles = StyleSheet.create({
  band: {
    marginHorizontal: -spacing.pageSpacing,
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing8,
    backgroundColor: colors.lightGrayBorder,
  },
});
