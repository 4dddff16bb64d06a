import { Pressable } from 'react-native';
import { Text } from '#/components/packages/Text';
import { useLook } from '#/components/packages/theme';
import { BankLogo } from '../kit/BankLogo';
import { getTestIdProps, TestID } from '../settings/testIds';
import type { FipRecord } from './types';

interface Props extends Pick<FipRecord, 'fipName' | 'images'> {
  onPress?: () => void;
  testId?: string;
}

/** A bank in the grid of banks. */
export function BankItem({ fipName, images, onPress, testId = TestID.bank }: Props) {
  const { scale } = useLook();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={{
        width: '25%',
        alignItems: 'center',
        gap: scale(8),
        paddingVertical: scale(8),
        paddingHorizontal: 2,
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
