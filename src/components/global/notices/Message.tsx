import type { ReactNode } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';

interface MessageProps {
  picture?: ReactNode;
  title: ReactNode;
  titleKey?: string;
  text?: ReactNode;
  textKey?: string;
}

/** The content of a sheet or a page: what has happened, and what it means. The buttons go below. */
export function Message({ picture, title, titleKey, text, textKey }: MessageProps) {
  return (
    <Box width="100%" alignItems="center">
      {picture}
      <Text
        accessibilityRole="header"
        variant="text18SB"
        color="primaryText"
        textAlign="center"
        marginTop={picture ? 'spacing20' : 'spacing0'}
        {...testID(titleKey)}
      >
        {title}
      </Text>
      {text && (
        <Text variant="text14" color="greyText" textAlign="center" marginTop="spacing8" {...testID(textKey)}>
          {text}
        </Text>
      )}
    </Box>
  );
}
