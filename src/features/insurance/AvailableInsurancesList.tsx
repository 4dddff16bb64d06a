import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { SettingsRow } from '#/components/global/lists/SettingsRow';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { scaleByWidth } from '#/components/global/theme/scale';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { detailsOf } from './lines';
import { Picture } from './Picture';
import { useGetInsuranceLobs } from './queries';

const { pages, actions, channel } = analyticsKeys;

/** The lines of insurance, from the More tab. */
export function AvailableInsurancesList() {
  const { t } = useTranslation();
  const { data, ...load } = useGetInsuranceLobs();
  const page = pages.Available_Insurance_List_Landing_Page;
  const { handleClickEvent } = usePageLoad(page, channel.More);
  return (
    <ScreenFrame header={<PageHeader title={t('insurance.explore_insurance')} />}>
      <QueryGate queries={[load]} data={data}>
        {home =>
          home.lobList.map(({ id, name = '', subText, imageUrl }) => (
            <SettingsRow
              key={id}
              label={name}
              subLabel={subText}
              icon={
                imageUrl && <Picture address={imageUrl} width={scaleByWidth(24)} height={scaleByWidth(24)} />
              }
              onPress={() => {
                handleClickEvent(name, actions.HyperLink);
                pushOnce('insurance_details', {
                  params: { ...detailsOf(home, id), isComingFromViewAll: true },
                });
              }}
            />
          ))
        }
      </QueryGate>
    </ScreenFrame>
  );
}
