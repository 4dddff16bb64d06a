import { Box } from '#/components/global/Box';
import testID from '#/components/global/testID';
import { ChangeIndicatorText } from '#/components/global/text/ChangeIndicatorText';
import type { TextVariant } from '#/components/global/theme/textVariants';
import { type Amount, formatPercentageString } from '#/core/money/money';

interface GainProps {
  /** Missing values aren't shown. */
  amount?: Amount;
  percentage?: Amount;
  format: (amount: Amount) => string;
  variant: TextVariant;
  amountId?: string;
  percentageId?: string;
}

const isKnown = (value: Amount) => value !== undefined && value !== null;

/** A gain or a loss on the header's dark background: "▲ ₹1.93 L (17.69%)". */
export function Gain({ amount, percentage, format, variant, amountId, percentageId }: GainProps) {
  const textProps = { variant, bgVariant: 'dark', color: 'whiteText' } as const;
  const inBrackets = `(${formatPercentageString(percentage)})`;
  return (
    <Box flexDirection="row" alignItems="center" gap={4}>
      {isKnown(amount) && (
        <ChangeIndicatorText {...textProps} showChangeArrow {...testID(amountId)}>
          {format(amount)}
        </ChangeIndicatorText>
      )}
      {isKnown(percentage) && (
        <ChangeIndicatorText {...textProps} showChangeSign={false} {...testID(percentageId)}>
          {inBrackets}
        </ChangeIndicatorText>
      )}
    </Box>
  );
}
