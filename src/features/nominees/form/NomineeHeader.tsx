import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { FocusAwareStatusBar } from '#/components/global/bars/FocusAwareStatusBar';
import { Separator } from '#/components/global/blanks';
import FontIcon from '#/components/global/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { goBack } from '#/core/navigation';

/** Says what the form is for, and closes it. */
export function NomineeHeader({ isEditing }: { isEditing: boolean }) {
  const { t } = useTranslation();
  return (
    <FocusAwareStatusBar background="mainBackground">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" padding="spacing20">
        <Text accessibilityRole="header" variant="text16SB" color="primaryText">
          {t(isEditing ? 'auth.update_nominee_details' : 'auth.add_new_nominee_header')}
        </Text>
        <FontIcon
          name="times"
          type="light"
          size={scale(20)}
          color={colors.primaryText}
          onPress={goBack}
          accessibilityLabel={t('common.close')}
        />
      </Box>
      <Separator marginVertical="spacing0" />
    </FocusAwareStatusBar>
  );
}
