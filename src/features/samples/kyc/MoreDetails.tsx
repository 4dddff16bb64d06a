/*
 * Asks for gender, marital status and nationality, with one choice per group. The groups keep
 * their choices to themselves, so saving reads none of them: it tracks the press and then opens
 * `address_details`.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { trackButtonClickEvent, useGetAnalyticsData } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { Heading } from '../Heading';
import { KycScreen } from './KycScreen';
import { OptionGroup } from './OptionGroup';

const { pages, cta, actions } = analyticsKeys;

/**
 * The ids have to differ within one list but may repeat across lists, since an `OptionGroup`
 * compares them with its own selection. 0 is taken: it means that nothing is selected.
 */
const GENDERS = [
  { label: 'Female', id: 1 },
  { label: 'Male', id: 2 },
  { label: 'Other', id: 3 },
];
const MARITAL_STATUSES = [
  { label: 'Single', id: 1 },
  { label: 'Married', id: 2 },
];
const NATIONALITIES = [
  { label: 'Indian', id: 1 },
  { label: 'NRI/NRF', id: 2 },
  { label: 'NRI(NRO)', id: 3 },
];

export function MoreDetails() {
  const { t } = useTranslation();
  // A hook may run only while rendering, so the data is obtained here and kept for `save`, which
  // runs later on a press.
  const adobeObj = useGetAnalyticsData();
  // This screen has a plain `Button` because `NextButton` sets its own `onPress` and leaves no
  // place for the tracking call.
  const save = () => {
    trackButtonClickEvent(pages.FewMoreDetails, cta.Continue, actions.CTA, { adobeObj });
    pushOnce('kyc', { screen: 'address_details' });
  };
  return (
    <KycScreen footer={<Button size="large" label={t('common.save_continue')} onPress={save} />}>
      <Heading title={t('kyc.few_more_details')} text={t('kyc.select_one_option_under_each_category')} />
      <OptionGroup caption={t('common.gender')} options={GENDERS} />
      <OptionGroup caption={t('common.marital_status')} options={MARITAL_STATUSES} />
      <OptionGroup caption={t('common.nationality')} options={NATIONALITIES} />
    </KycScreen>
  );
}
