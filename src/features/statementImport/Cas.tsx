import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { lazyComponent } from '#/components/global/lazyComponent';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { goBack, navigate, navigateDispatch, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { ThreatWarnings } from '#/features/threats/ThreatWarnings';
import { CasInProcessBlock, GenerateCasBlock } from './CasBlocks';
import { ImportSheets } from './ImportSheets';
import { leaveForDashboard } from './leaveForDashboard';
import { useStatementImport } from './useStatementImport';
import { ViewHoldings } from './ViewHoldings';

const { pages, cta, actions } = analyticsKeys;

const ManualImport = lazyComponent(async () => (await import('./manual/ManualImport')).ManualImport);

/** The screen on which customers import what they hold elsewhere. */
export function Cas() {
  const { t } = useTranslation();
  const params = useParams<'cas'>();
  const { record, load, open, isImporting, isSending, start } = useStatementImport('route');
  const { handleClickEvent } = useHandleAdobeEvents(pages.CAS_Generation);
  const [isUploading, setIsUploading] = useState(false);
  const back = () => {
    const { marketValue, setCasFlow } = useStore.getState();
    setCasFlow(false);
    if (params.fromMpin) navigateDispatch('landing', 'home');
    else if (params.fromSetupMpin) navigate('landing', { screen: marketValue ? 'dashboard' : 'home' });
    else goBack();
  };
  if (isUploading) return <ManualImport method="upload" onClose={() => setIsUploading(false)} />;
  return (
    <ScreenFrame
      header={<PageHeader title={t('cas.cas_header')} onBackPress={back} />}
      contentStyle={{ gap: spacing.spacing20 }}
    >
      <Text variant="text14" color="primaryText">
        {t('cas.cas_description')}
      </Text>
      <QueryGate queries={[load]} data={record}>
        {() =>
          isImporting ? (
            <CasInProcessBlock />
          ) : (
            <GenerateCasBlock
              disabled={isSending || open !== null}
              onPress={async () => {
                handleClickEvent(cta.Generate_CAS, actions.CTA);
                if ((await start()) === 'upload') setIsUploading(true);
              }}
            />
          )
        }
      </QueryGate>
      <ViewHoldings
        onPress={() => {
          handleClickEvent(cta.Dashboard, actions.CTA);
          leaveForDashboard(true);
        }}
      />
      <ImportSheets open={open} record={record} />
      <ThreatWarnings />
    </ScreenFrame>
  );
}
