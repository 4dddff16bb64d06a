import { Box } from '#/components/global/Box';
import { FocusAwareStatusBar } from '#/components/global/bars/FocusAwareStatusBar';
import { PageNavBarIconButton } from '#/components/global/bars/PageNavBar';
import { Text } from '#/components/global/Text';

interface HeaderBarWithLogoProps {
  title: string;
  onCancel: () => void;
}

/** The bar above a web page, which leads back to the app. */
export const HeaderBarWithLogo = ({ title, onCancel }: HeaderBarWithLogoProps) => (
  <FocusAwareStatusBar background="splashBg">
    <Box flexDirection="row" alignItems="center" minHeight={60} paddingHorizontal="spacing16" gap={12}>
      <PageNavBarIconButton icon="arrow-left" color="mainBackground" onPress={onCancel} />
      <Text variant="text18Bold" color="mainBackground" flexShrink={1} numberOfLines={1}>
        {title}
      </Text>
    </Box>
  </FocusAwareStatusBar>
);
