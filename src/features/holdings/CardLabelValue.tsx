import type { ReactNode } from 'react';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { ChangeIndicatorText } from '#/components/global/text/ChangeIndicatorText';
import type { TextVariant } from '#/components/global/theme/textVariants';

interface CardLabelValueProps {
  label: string;
  value: string;
  /** Stands in brackets after the value, in the colour of a gain or a loss. */
  changeValue?: string;
  valueTextVariant?: TextVariant;
  labelTestId?: string;
  valueTestId?: string;
  valueSuffix?: ReactNode;
}

/** One of a card's figures; those of a row share its width. */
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
