import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { useTranslations } from '../state/SdkContext';
import { renderIcon } from './renderIcon';

/** Names the account aggregator. */
export function PoweredBy({ style, text }: { style?: StyleProp<ViewStyle>; text?: string }) {
  const translate = useTranslations();
  const { theme, scale } = useSdkTheme();
  return (
    <Box flexDirection="row" alignItems="center" marginHorizontal={20} gap={12} style={style}>
      <Box flex={1}>
        <Text size="subHeading" color="NEUTRAL.500">
          {text || translate('poweredByRBIAA')}
        </Text>
      </Box>
      {renderIcon(theme.dark, 'PellarLogo', { width: scale(40), height: scale(40) })}
    </Box>
  );
}
