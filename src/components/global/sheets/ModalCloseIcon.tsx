import { useTranslation } from 'react-i18next';
import { Box, type BoxProps } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';

/** The cross in the upper corner of a sheet. */
export function ModalCloseIcon({ onCloseIconPress, ...box }: BoxProps & { onCloseIconPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <Box alignSelf="flex-end" {...box}>
      <FontIcon
        name="times"
        type="light"
        size={scale(18)}
        color={colors.primaryColor}
        onPress={onCloseIconPress}
        accessibilityLabel={t('common.close')}
      />
    </Box>
  );
}
