import { Pressable } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useControlSize, useSdkTheme } from '#/components/packages/theme';
import { BankLogo } from '../kit/BankLogo';
import { renderIcon } from '../kit/renderIcon';
import { getTestIdProps, TestID } from '../settings/testIds';
import { toPascalCase } from '../settings/wording';
import { useTranslations } from '../state/SdkContext';
import { formatMaskedAccNo } from './accounts';
import type { AggregatorAccount } from './types';

const MAX_NAME_LENGTH = 15;

interface BankItemProps extends AggregatorAccount {
  /** Without it the row can't be pressed. */
  onPress?: (accRefNumber: string, selected: boolean) => void;
  testId?: string;
}

/** An account to select. One that already has consent is greyed out, and can't be changed. */
export function BankItemComponent({
  fipName = '',
  accType = '',
  maskedAccNumber,
  accRefNumber,
  entityLogoUri,
  selected = false,
  approved = false,
  onPress,
  testId = TestID.account,
}: BankItemProps) {
  const translate = useTranslations();
  const { theme, scale } = useSdkTheme();
  const { PRIMARY, NEUTRAL, SHADES } = theme.colors;
  const isPicked = selected && !approved;
  const account = `${toPascalCase(accType)} ${translate('accAbbrevation')} ${formatMaskedAccNo(maskedAccNumber)}`;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={`${fipName} ${account}`}
      aria-checked={approved || selected}
      disabled={approved || !onPress}
      onPress={() => onPress?.(accRefNumber, !selected)}
      style={{
        minHeight: scale(76),
        flexDirection: 'row',
        alignItems: 'center',
        gap: scale(12),
        marginHorizontal: scale(20),
        marginBottom: scale(12),
        paddingVertical: scale(8),
        paddingHorizontal: scale(16),
        borderWidth: scale(1),
        borderRadius: scale(12),
        borderColor: isPicked ? PRIMARY[500] : NEUTRAL[300],
        backgroundColor: approved ? NEUTRAL[100] : isPicked ? PRIMARY[50] : SHADES.DEFAULT,
      }}
      {...getTestIdProps(testId)}
    >
      <BankLogo uri={entityLogoUri} />
      <Box flex={1}>
        <Text font="semibold" {...getTestIdProps(`${testId}_title`)}>
          {fipName.length > MAX_NAME_LENGTH ? `${fipName.slice(0, MAX_NAME_LENGTH)}...` : fipName}
        </Text>
        <Text size="xsmall" color="NEUTRAL.500" {...getTestIdProps(`${testId}_description`)}>
          {account}
        </Text>
      </Box>
      {approved ? <Text {...getTestIdProps(`${testId}_status`)} /> : <Checkbox selected={selected} />}
    </Pressable>
  );
}

/** The checkbox of a row. It is only visual: the row handles the press. */
function Checkbox({ selected }: { selected: boolean }) {
  const { theme } = useSdkTheme();
  const size = useControlSize(20);
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      borderWidth={1}
      borderRadius={4}
      borderColor={selected ? 'PRIMARY.500' : 'NEUTRAL.300'}
      backgroundColor={selected ? 'PRIMARY.500' : 'SHADES.DEFAULT'}
      style={{ width: size, height: size }}
    >
      {selected && renderIcon(theme.dark, 'Check', { width: 10, height: 8 })}
    </Box>
  );
}
