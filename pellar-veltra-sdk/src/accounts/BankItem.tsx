import { Pressable } from 'react-native';
import { getFontScale } from '#/components/packages/fontScale';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { BankLogo } from '../kit/BankLogo';
import { getTestIdProps, TestID } from '../settings/testIds';
import type { FipRecord } from './types';

/** Fewer with a large font. Otherwise names would break in the middle of a word. */
export const BANK_COLUMNS = Math.max(2, Math.min(4, Math.round(4 / getFontScale())));

interface Props extends Pick<FipRecord, 'fipName' | 'images'> {
  onPress?: () => void;
  testId?: string;
}

/** A bank in the grid of banks. */
export function BankItem({ fipName, images, onPress, testId = TestID.bank }: Props) {
  const { scale } = useSdkTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={{
        width: `${100 / BANK_COLUMNS}%`,
        alignItems: 'center',
        gap: scale(8),
        paddingVertical: scale(8),
        paddingHorizontal: 1,
      }}
      {...getTestIdProps(testId)}
    >
      <BankLogo uri={images?.icon_square} size={46} />
      <Text size="xsmall" align="center" numberOfLines={2} {...getTestIdProps(`${testId}_title`)}>
        {fipName}
      </Text>
    </Pressable>
  );
}
