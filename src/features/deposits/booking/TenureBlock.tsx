import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import type { Tenure } from '#/components/global/fields/tenure';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER, rates_url } from '#/core/constants';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { type DepositForm, presetOf, quoteRequest } from './form';
import { DEPOSIT_KINDS } from './kinds';
import type { DepositOptions } from './options';
import { type DepositSimulationResult, rateOf, useQuote } from './quote';
import { betterTenure, InterestTenures } from './slabs';
import { TenureField } from './TenureField';

const ids = testIds.fdFlow;

interface TenureBlockProps {
  form: DepositForm;
  options: DepositOptions;
  quote?: DepositSimulationResult;
  onChange: (tenure: Tenure) => void;
}

/** The tenure and its interest, with buttons for common tenures. */
export function TenureBlock({ form, options, quote, onChange }: TenureBlockProps) {
  const { t } = useTranslation();
  const { kind, tenure } = form;
  const rate = quote && rateOf(quote);
  return (
    <Box gap={16}>
      <TenureField form={form} onChange={onChange} />
      <Box style={styles.strip}>
        <Text
          variant="text14"
          color="primaryText"
          flexShrink={1}
          {...testID(ids.defposit_tenure_interest_text_title)}
        >
          {t('fd.tenure_interest')}{' '}
          <Text variant="text14SB" color="primaryText" {...testID(ids.defposit_interest_rate_text_pa)}>
            {rate === undefined ? HYPHEN_PLACEHOLDER : `${rate}${t('fd.percent_p_a')}`}
          </Text>
        </Text>
        <ClickableText
          variant="text12SB"
          color="primaryColor"
          isUnderLineRequired
          onPress={() => pushOnce('web_view', { uri: rates_url })}
          testIdkey={ids.all_rates_clickable_text}
        >
          {t('fd.all_rates')}
        </ClickableText>
      </Box>
      <Box accessibilityRole="radiogroup" flexDirection="row" gap={8}>
        {DEPOSIT_KINDS[kind].presets.map((preset, index) => (
          <PresetPill
            key={index}
            form={{ ...form, tenure: preset }}
            options={options}
            isSelected={presetOf(form) === index}
            onPress={() => onChange(preset)}
            testIdKey={ids.fd_rates_btn + index}
          />
        ))}
      </Box>
      {/* The key drops the last tenure's quote, whose rate would lead to a wrong offer. */}
      <LongerTenureOffer key={JSON.stringify(tenure)} form={form} options={options} onChange={onChange} />
    </Box>
  );
}

/** Offers the next longer tenure, if it earns more interest. */
function LongerTenureOffer({ form, options, onChange }: Omit<TenureBlockProps, 'quote'>) {
  const { t } = useTranslation();
  const { kind, tenure } = form;
  // Stays while a new amount is typed. Otherwise "Add Now" might return under the finger that taps the next field.
  const { data: quote } = useQuote(quoteRequest(form, options), true);
  const slabs = InterestTenures(useStore(state => state.depositInterestTenures));
  const better = kind !== 'TD' && betterTenure(slabs?.[kind], tenure, quote && rateOf(quote));
  if (!better) return null;
  return (
    <Box style={styles.offer}>
      <Text variant="text12" color="primaryText" flex={1}>
        {t('common.add')}
        <Text
          variant="text12SB"
          color="primaryText"
          {...testID(ids.defposit_tenure_interest_text_closestTenureDays)}
        >
          {` ${better.extraDays}${t('common.d')} `}
        </Text>
        {t('fd.m_more_to_earn_extra')}
        <Text
          variant="text12SB"
          color="primaryText"
          {...testID(ids.defposit_tenure_interest_text_closestTenureRate)}
        >
          {` ${better.extraRate}${t('fd.percent_p_a')}`}
        </Text>
      </Text>
      <ClickableText
        variant="text12SB"
        color="primaryColor"
        onPress={() => onChange(better.tenure)}
        testIdkey={ids.fd_closestTenure_addnow_btn}
      >
        {t('fd.add_now')}
      </ClickableText>
    </Box>
  );
}

interface PresetPillProps {
  /** The customer's form, with this button's tenure. */
  form: DepositForm;
  options: DepositOptions;
  isSelected: boolean;
  onPress: () => void;
  testIdKey: string;
}

function PresetPill({ form, options, isSelected, onPress, testIdKey }: PresetPillProps) {
  const { data, isFetching } = useQuote(quoteRequest(form, options), true);
  const { year, month } = form.tenure;
  const color = isSelected ? 'whiteText' : 'inactiveCellColor';
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      aria-busy={isFetching && !data}
      onPress={onPress}
      style={[styles.pill, isSelected && styles.selected]}
      {...testID(testIdKey)}
    >
      <Text variant="text12M" color={color}>
        {form.kind === 'FD' ? `${year * 12 + month}M` : `${year}Y`}
        {data && ` @${rateOf(data)}%`}
      </Text>
      {isFetching && !data && <ActivityIndicator aria-hidden size={12} color={colors[color]} />}
    </TouchableOpacity>
  );
}

/** Says that the money in a tax saver is locked in. */
export function LockInNote({ form, options }: Pick<TenureBlockProps, 'form' | 'options'>) {
  const { t } = useTranslation();
  // Stays while a new amount is typed: otherwise the field below would jump.
  const { data: quote } = useQuote(quoteRequest(form, options), true);
  const interestRate = quote && rateOf(quote);
  if (interestRate === undefined) return null;
  return (
    <Box style={styles.offer}>
      <Text variant="text14" color="primaryText">
        {`${t('fd.tax_saving_fd_has')} ${t('fd.tax_saving_fd_has_extra_hindi', { interestRate })}`}
        <Text variant="text14SB" color="primaryText">
          {`${t('fd.mandatory_lock_in_period')} `}
        </Text>
        {t('fd.of_5_years', { interestRate })}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(6),
    minHeight: scaleByWidth(40),
    paddingHorizontal: spacing.spacing4,
    borderWidth: 1,
    borderColor: colors.inactiveCellColor,
    borderRadius: borderRadii.radius26,
  },
  selected: { borderColor: colors.primaryColor, backgroundColor: colors.primaryColor },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.lightTertiaryPrimary,
  },
});
