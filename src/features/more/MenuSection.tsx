import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { SettingsRow } from '#/components/global/lists/SettingsRow';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scaleByWidth } from '#/components/global/theme/scale';
import type { TextKey } from '#/core/i18n/i18n';
import { useStore } from '#/core/store';
import { ImportStatus } from './ImportStatus';
import type { MoreMenuItem } from './rows';

interface MenuSectionProps {
  title: TextKey;
  titleId: string;
  items: MoreMenuItem[];
  onPress: (item: MoreMenuItem) => void;
}

/** A titled part of the menu. */
export function MenuSection({ title, titleId, items, onPress }: MenuSectionProps) {
  const riskProfile = useStore(state => state.savedRiskProfile);
  const subLabelOf = ({ label, subLabel }: MoreMenuItem) =>
    label === 'risk_profile.investment_profile' ? riskProfile?.name : subLabel;
  const badgeOf = ({ label, badge }: MoreMenuItem) =>
    label === 'reports.consolidate_account_statement' ? (
      <ImportStatus />
    ) : (
      Boolean(badge) && <Count value={badge} />
    );
  return (
    <>
      <SubHeader title={title} titleId={titleId} />
      <Box paddingHorizontal="pageSpacing">
        {items.map(item => (
          <SettingsRow
            key={item.label}
            {...item}
            subLabel={subLabelOf(item)}
            badge={badgeOf(item)}
            onPress={() => onPress(item)}
          />
        ))}
      </Box>
    </>
  );
}

function SubHeader({ title, titleId }: Pick<MenuSectionProps, 'title' | 'titleId'>) {
  const { t } = useTranslation();
  return (
    <Box backgroundColor="balanceBlueBox" paddingHorizontal="pageSpacing" paddingVertical="spacing10">
      <Text accessibilityRole="header" variant="text12SB" color="lightPlaceHolder" {...testID(titleId)}>
        {t(title)}
      </Text>
    </Box>
  );
}

const Count = ({ value }: { value?: number }) => (
  <Box
    height={scaleByWidth(28)}
    justifyContent="center"
    borderRadius="radiusCricle"
    backgroundColor="blueHoldingTypeBg"
    style={{ paddingHorizontal: scaleByWidth(12) }}
  >
    <Text variant="text12SB">{value}</Text>
  </Box>
);
