import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextKey } from '#/core/i18n/i18n';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { padSingleDigitWithZero } from '../text/strings';
import { colors } from '../theme/colors';
import { correctTenure, isTenureAllowed, type Tenure, type TenureProduct, tenureChoices } from './tenure';
import { Wheel } from './Wheel';

interface TenurePickerProps {
  isVisible: boolean;
  onClose: () => void;
  /** A translation key, or an element. */
  title?: ReactNode;
  setTenureValues: (years: number, months: number, days: number) => void;
  /** The product, which sets the limits. */
  tenureDate: TenureProduct;
  defaultYear?: number | string;
  defaultMonth?: number | string;
  defaultDay?: number | string;
}

const keys = testIds.fdFlow;

/** A sheet to choose a duration. Only one that the product allows can be saved. */
export function TenurePicker({
  isVisible,
  onClose,
  title,
  setTenureValues,
  tenureDate: product,
  defaultYear = 0,
  defaultMonth = 0,
  defaultDay = 0,
}: TenurePickerProps) {
  const { t } = useTranslation();
  const [year, month, day] = [defaultYear, defaultMonth, defaultDay].map(Number);
  const defaults = correctTenure(product, { year, month, day });
  const [tenure, setTenure] = useState(defaults);
  const defaultsKey = [product, year, month, day].join();
  const [appliedDefaults, setAppliedDefaults] = useState(defaultsKey);
  if (defaultsKey !== appliedDefaults) {
    setAppliedDefaults(defaultsKey);
    setTenure(defaults);
  }

  const { years, months, days } = tenureChoices(product, tenure);
  const columns = [
    { part: 'year', heading: t('common.years'), choices: years, key: keys.tenure_select_year },
    { part: 'month', heading: t('common.months'), choices: months, key: keys.tenure_select_month },
    { part: 'day', heading: t('common.days'), choices: days, key: keys.tenure_select_day },
  ] as const;
  const shownColumns = product === 'FD' || product === 'Goal' ? columns : columns.slice(0, 2);

  const change = (part: keyof Tenure, value: string) =>
    setTenure(correctTenure(product, { ...tenure, [part]: Number(value) }));
  const cancel = () => {
    setTenure(defaults);
    onClose();
  };
  const save = () => {
    onClose();
    setTenureValues(tenure.year, tenure.month, tenure.day);
  };

  return (
    <SwipeableModal
      isVisible={isVisible}
      onBackdropPress={cancel}
      handleBackButton={cancel}
      swipeDirection={null}
      backdropColor={colors.blurBlackOpacity}
      backdropOpacity={0.5}
      alignItems="center"
    >
      <Text variant="text18B" textAlign="center">
        {typeof title === 'string' ? t(title as TextKey) : title}
      </Text>
      <Box
        width="100%"
        flexDirection="row"
        marginVertical="spacing20"
        {...testID(keys.tenure_block_container + product)}
      >
        {shownColumns.map(({ part, heading, choices, key }) => {
          const value = padSingleDigitWithZero(tenure[part]);
          return (
            <Box key={part} flex={1} {...testID(`${product}${value}_${key}`)}>
              <Text variant="text14Medium" color="primaryText" textAlign="center" marginBottom="spacing10">
                {heading}
              </Text>
              <Wheel
                label={heading}
                items={choices.map(padSingleDigitWithZero)}
                value={value}
                onChange={choice => change(part, choice)}
                testIdKey={keys.tenure_picker}
              />
            </Box>
          );
        })}
      </Box>
      <Box width="100%">
        <Button
          label={t('common.save')}
          disabled={!isTenureAllowed(product, tenure)}
          onPress={save}
          buttonKey={keys.tenure_block_save_button + product}
        />
      </Box>
    </SwipeableModal>
  );
}
