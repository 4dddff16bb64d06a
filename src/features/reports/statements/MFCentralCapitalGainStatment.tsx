import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { DropDownControl } from '#/components/global/fields/DropDownControl';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useStore } from '#/core/store';
import { durationOfYear } from '../ChooseDuration';
import { NoReports } from '../NoReports';
import { ReportForm } from '../ReportForm';
import { useIsInvestor } from '../useIsInvestor';
import { AllFundsForm } from './AllFundsForm';
import { StatementChoice } from './StatementChoice';
import { StatementProgress } from './StatementProgress';
import { useStatementRequest } from './useStatementRequest';

const ids = testIds.reportsFlow.reportCapitalGain;
const { pages } = analyticsKeys;

/** The funds that a statement covers: all, or only those with this bank. */
const [ALL_FUNDS, OWN_FUNDS] = [1, 2];
const TITLE = 'reports.mf_central_capital_gain_statment';

/** The page for statements on gains from the sale of funds. */
export function MFCentralCapitalGainStatment() {
  const { t } = useTranslation();
  const isAllOffered = useStore(
    ({ isCapitalGainEnabled, user }) =>
      isCapitalGainEnabled && Boolean(user?.prioritizedGroups?.includes('CAPITAL_GAIN_REPORTS')),
  );
  usePageLoad(pages.Report_Details_selection_Capital_Gain);
  const [type, setType] = useState(isAllOffered ? ALL_FUNDS : OWN_FUNDS);
  // Stored here, so that the choice of another type doesn't reset it.
  const [yearsBack, setYearsBack] = useState(0);
  const [choosing, setChoosing] = useState<'type' | 'year'>();
  const endChoice = () => setChoosing(undefined);
  const statement = useStatementRequest();

  const choice = isAllOffered && (
    <Box marginBottom="spacing24">
      <Text
        variant="text16SB"
        color="primaryText"
        marginBottom="spacing12"
        {...testID(ids.mf_capital_gain_title_investment_type)}
      >
        {t('reports.select_investment_type')}
      </Text>
      <DropDownControl
        value={t(type === ALL_FUNDS ? 'reports.investment_type_all' : 'reports.investment_type_plenvia')}
        onPress={() => setChoosing('type')}
        testIdKey={ids.mf_statement_type}
      />
      <Text
        variant="text12"
        color="greyText"
        marginTop="spacing8"
        {...testID(ids.mf_capital_gain_powered_by)}
      >
        {t(type === ALL_FUNDS ? 'reports.powered_by_mf_central_for_holdings' : 'reports.powered_by_pv')}
      </Text>
    </Box>
  );
  return (
    <>
      {type === ALL_FUNDS ? (
        <AllFundsForm
          title={TITLE}
          isRequesting={statement.stage?.at === 'requesting'}
          onRequest={statement.request}
          yearsBack={yearsBack}
          setYearsBack={setYearsBack}
          isChoosing={choosing === 'year'}
          setIsChoosing={isOpen => setChoosing(isOpen ? 'year' : undefined)}
        >
          {choice}
        </AllFundsForm>
      ) : (
        <OwnFundsForm yearsBack={yearsBack}>{choice}</OwnFundsForm>
      )}
      <StatementChoice
        isVisible={choosing === 'type'}
        title={t('reports.select_investment_type')}
        options={[t('reports.investment_type_all'), t('reports.investment_type_plenvia')]}
        chosen={type}
        onSave={chosen => {
          setType(chosen);
          endChoice();
        }}
        onClose={endChoice}
        page={pages.capital_gain_statement_type_page}
        ids={{
          title: ids.statement_type_selection_title,
          option: ids.statement_type_selection_radio_btn,
          cancel: ids.statement_type_selection_cancel_btn,
          done: ids.statement_type_selection_done_btn,
        }}
      />
      <StatementProgress {...statement} isOtherSheetOpen={Boolean(choosing)} />
    </>
  );
}

/** For funds that the customer holds with this bank. It starts with the year that was chosen for all funds. */
function OwnFundsForm({ yearsBack, children }: { yearsBack: number; children: ReactNode }) {
  const { t } = useTranslation();
  const { isInvestor, load } = useIsInvestor();
  if (isInvestor)
    return (
      <ReportForm
        title={TITLE}
        kind="capital_gain"
        isEmbedded
        initialDuration={() => durationOfYear(yearsBack)}
        buttonLabel="common.download"
      >
        {children}
      </ReportForm>
    );
  return (
    <ScreenFrame isList header={<PageHeader title={t(TITLE)} />}>
      <QueryGate queries={[load]} data={isInvestor}>
        {() => <NoReports page={pages.Report_Details_selection_Capital_Gain} />}
      </QueryGate>
    </ScreenFrame>
  );
}
