import { useState } from 'react';
import { Box } from '#/components/packages/Box';
import { useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { renderIcon } from './renderIcon';

/** A bank's logo in a circle. If there is none, or if it fails to load, a picture of a bank is shown. */
export function BankLogo({ uri, size = 40 }: { uri?: string; size?: number }) {
  const { theme, scale } = useSdkTheme();
  const [brokenUri, setBrokenUri] = useState<string>();
  const pictureSize = { width: scale(size / 2), height: scale(size / 2) };
  return (
    <Box
      width={size}
      height={size}
      borderRadius={size / 2}
      borderWidth={1}
      borderColor="NEUTRAL.300"
      backgroundColor="NEUTRAL.100"
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
    >
      {uri && uri !== brokenUri ? (
        <Image source={{ uri }} style={pictureSize} onError={() => setBrokenUri(uri)} />
      ) : (
        renderIcon(theme.dark, 'BankProcessing', pictureSize)
      )}
    </Box>
  );
}
