import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Separator } from '#/components/global/layout/separators';
import { LabelPill } from '#/components/global/lists/LabelPill';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { Text } from '#/components/global/Text';
import { taxNumberMaskFormat } from '#/components/global/text/masks';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { useBankChange } from '#/core/hooks/useBankCall';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone } from '#/core/http/parseResponse';
import { goHome, navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { userPath } from '#/core/user/userPath';
import { foreignResidencies } from '#/features/account/foreignResidencies';
import { type ReviewInformation, useReviewInformation } from '#/features/account/queries';
import { AuthHeader } from '../AuthHeader';
import { handleRefusal } from '../handleRefusal';
import { StepFailed } from '../shared/StepFailed';
import { ReviewDetailsAccordion } from './ReviewDetailsAccordion';
import { type Fact, factSections, fundNominees } from './sections';

const { pages, channel, cta } = analyticsKeys;

/** The customer's details for the investment account, with the button that opens it. */
export function DetailsReview() {
  const { t } = useTranslation();
  const userId = useStore(state => state.user?.id);
  const { data: review, isFailing, tryAgain } = useReviewInformation(userId);
  const { handleClickEvent } = usePageLoad(pages.ReviewDetails, channel.Onboarding);

  const [openAccount, isSending] = useBankChange(async () => {
    handleClickEvent(cta.Continue_to_Kyc);
    expectDone(await customerApi.post(userPath(userId, API_ENDPOINTS.investmentAccountCreated)));
    return () => navigate('auth', { screen: 'etb_redirection', params: { stepperCount: 2 } });
  }, handleRefusal);

  return (
    <ScreenFrame
      header={<AuthHeader onBack={goHome} />}
      footer={
        <Button
          size="large"
          label={t('common.continue_to_kyc')}
          disabled={!review}
          isLoading={isSending}
          onPress={openAccount}
        />
      }
    >
      <Text accessibilityRole="header" variant="text20SB" color="primaryText" marginBottom="spacing16">
        {t('common.review')}
      </Text>
      {review && <Sections review={review} />}
      {!review && (isFailing ? <StepFailed onRetry={tryAgain} onLater={goHome} /> : <PageLoader />)}
    </ScreenFrame>
  );
}

function Sections({ review }: { review: ReviewInformation }) {
  const { t } = useTranslation();
  const residencies = foreignResidencies(review);
  const nominees = fundNominees(review);
  const accountNumber = review.userBankAccountsDetails?.data?.[0]?.accountNumber ?? '';
  return (
    <Box gap={16}>
      {factSections(review).map(({ title, facts }) => (
        <ReviewDetailsAccordion key={title} title={t(title)}>
          <Facts facts={facts} />
        </ReviewDetailsAccordion>
      ))}
      {residencies.length > 0 && (
        <ReviewDetailsAccordion title={t('common.tax_residency_details')}>
          {residencies.map(({ country, type, number }, index) => (
            <Box key={country} gap={16}>
              {index > 0 && <Separator marginVertical="spacing0" />}
              <Facts
                facts={[
                  { label: 'auth.tax_residence_country', value: country },
                  {
                    label: 'auth.tax_identification_number',
                    value: number && taxNumberMaskFormat(number),
                  },
                  { label: 'auth.type_of_tax_identification_number', value: type },
                ]}
              />
            </Box>
          ))}
        </ReviewDetailsAccordion>
      )}
      {nominees.length > 0 && (
        <ReviewDetailsAccordion title={t('fd.nominee')}>
          {nominees.map(({ nomineeName, nomineePercentage }, index) => (
            <Box key={index} flexDirection="row" justifyContent="space-between" alignItems="center">
              <Box flexShrink={1}>
                <Text variant="text12" color="greyText">
                  {t('fd.nominee')} {index + 1}
                </Text>
                <Text variant="text14" color="primaryText">
                  {nomineeName || HYPHEN_PLACEHOLDER}
                </Text>
              </Box>
              {nomineePercentage !== undefined && (
                <LabelPill
                  label={`${nomineePercentage}${t('fd.percent_holding')}`}
                  backgroundColor="yellowGradientStart"
                  textColor="percentText"
                  textVariant="text12M"
                  containerStyle={{ alignSelf: 'center' }}
                />
              )}
            </Box>
          ))}
        </ReviewDetailsAccordion>
      )}
      <ReviewDetailsAccordion title={t('auth.other_details')}>
        <Text variant="text14" color="primaryText">
          {t('common.other_details_review', { accountNumber })}
        </Text>
      </ReviewDetailsAccordion>
    </Box>
  );
}

/** Two per line. */
function Facts({ facts }: { facts: Fact[] }) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" flexWrap="wrap" style={{ rowGap: 16 }}>
      {facts.map(({ label, value }) => (
        <Box key={label} width="50%" paddingRight="spacing12">
          <Text variant="text12" color="greyText">
            {t(label)}
          </Text>
          <Text variant="text14" color="primaryText">
            {value || HYPHEN_PLACEHOLDER}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
