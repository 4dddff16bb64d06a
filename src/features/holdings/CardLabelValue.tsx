import type { ReactNode } from 'react';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { ChangeIndicatorText } from '#/components/global/text/ChangeIndicatorText';
import type { TextVariant } from '#/components/global/theme/textVariants';

interface CardLabelValueProps {
  label: string;
  value: string;
  /** Shown in brackets after the value, coloured as a gain or a loss. */
  changeValue?: string;
  valueTextVariant?: TextVariant;
  labelTestId?: string;
  valueTestId?: string;
  valueSuffix?: ReactNode;
}

/** A figure on a card. All figures in a row have the same width. */
export const CardLabelValue = ({
  label,
  value,
  changeValue,
  valueTextVariant = 'text14SB',
  labelTestId,
  valueTestId,
  valueSuffix,
}: CardLabelValueProps) => (
  <LabelValue
    label={label}
    labelTestId={labelTestId}
    value={
      <Text variant={valueTextVariant} color="primaryText" {...testID(valueTestId)}>
        {value}{' '}
        {changeValue && (
          <ChangeIndicatorText variant={valueTextVariant}>{`(${changeValue})`}</ChangeIndicatorText>
        )}
        {valueSuffix}
      </Text>
    }
    style={{ flex: 1 }}
  />
);
