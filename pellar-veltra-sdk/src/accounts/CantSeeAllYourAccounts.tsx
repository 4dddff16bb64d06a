import { useState } from 'react';
import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { BottomSheetModal } from '../kit/BottomSheetModal';
import { renderIcon } from '../kit/renderIcon';
import { ACCOUNT_FETCH_FAIL_CONDITIONS, type Flow } from '../settings/constants';
import { maskMobileNumber } from '../settings/wording';
import { useTranslations } from '../state/SdkContext';

interface Props {
  flow?: Flow | '';
  mobileNumber: string;
}

/** A banner that explains, in a sheet, why accounts may be missing. */
export function CantSeeAllYourAccounts(props: Props) {
  const translate = useTranslations();
  const { theme, scale } = useSdkTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: scale(12),
          marginHorizontal: scale(20),
          padding: scale(12),
          borderRadius: scale(12),
          backgroundColor: theme.colors.PRIMARY[50],
        }}
      >
        {renderIcon(theme.dark, 'BankProcessingCircle')}
        <Box flex={1}>
          <Text font="semibold">{translate('cantSeeAllYourAccounts')}</Text>
        </Box>
        {renderIcon(theme.dark, 'ArrowRightCircle')}
      </Pressable>
      <MissingAccountsSheet {...props} visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/** The sheet alone, for a screen that opens it itself. */
export function MissingAccountsSheet({
  flow,
  mobileNumber,
  visible,
  onClose,
}: Props & { visible: boolean; onClose: () => void }) {
  const translate = useTranslations();
  const { theme, scale } = useSdkTheme();
  return (
    <BottomSheetModal
      visible={visible}
      icon={renderIcon(theme.dark, 'SearchFail')}
      iconSize={160}
      title={translate('noAccountsFound')}
      subtitle={translate('accountFetchFailCondMessage')}
      primaryActionText={translate('noted')}
      onPrimaryAction={onClose}
    >
      <Box padding={20} gap={12}>
        {(flow ? ACCOUNT_FETCH_FAIL_CONDITIONS[flow] : []).map(({ iconName, message }) => (
          <Box key={message} flexDirection="row" gap={12}>
            {renderIcon(theme.dark, iconName, { width: scale(20), height: scale(20) })}
            <Box flex={1}>
              <Text color="NEUTRAL.700">
                {translate(message, { mobileNumber: maskMobileNumber(mobileNumber) })}
              </Text>
            </Box>
          </Box>
        ))}
      </Box>
    </BottomSheetModal>
  );
}
