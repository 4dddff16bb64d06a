import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';

interface ExitLoadBoxProps {
  /** The fee for leaving the fund, in the bank's words. */
  exitLoad?: string;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const ExitLoadBox = ({ exitLoad, mainContainerStyle }: ExitLoadBoxProps) => (
  <Box style={mainContainerStyle}>
    {Boolean(exitLoad) && (
      <Box
        backgroundColor="disclaimerBg"
        borderRadius="cardBorder"
        marginHorizontal="spacing20"
        marginBottom="spacing20"
        padding="spacing10"
      >
        <Text variant="text12" color="disclaimerText">
          {exitLoad}
        </Text>
      </Box>
    )}
  </Box>
);
