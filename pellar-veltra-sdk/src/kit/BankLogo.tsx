import { useState } from 'react';
import { Image } from 'react-native';
import { Box } from '#/components/packages/Box';
import { useLook } from '#/components/packages/theme';
import { renderIcon } from './renderIcon';

/** A bank's logo in a circle; for a bank without one, and for one that can't be loaded, a picture of a bank. */
export function BankLogo({ uri }: { uri?: string }) {
  const { theme, scale } = useLook();
  const [broken, setBroken] = useState<string>();
  const size = { width: scale(20), height: scale(20) };
  return (
    <Box
      width={40}
      height={40}
      borderRadius={20}
      borderWidth={1}
      borderColor="NEUTRAL.300"
      backgroundColor="NEUTRAL.100"
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
    >
      {uri && uri !== broken ? (
        <Image source={{ uri }} style={size} resizeMode="contain" onError={() => setBroken(uri)} />
      ) : (
        renderIcon(theme.dark, 'BankProcessing', size)
      )}
    </Box>
  );
}
