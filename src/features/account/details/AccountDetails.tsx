import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useFetchNomineeDetails } from '#/bank/nominees/queries';
import { ageOf, isMinor } from '#/bank/nominees/rules';
import type { InvestorNominee } from '#/bank/nominees/types';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Separator } from '#/components/global/layout/separators';
import { GetUserAvatar } from '#/components/global/lists/GetUserAvatar';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { TaxResidencyCard } from '#/components/global/lists/TaxResidencyCard';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { BlueIllustration } from '#/components/global/pictures/BlueIllustration';
import { Text } from '#/components/global/Text';
import { taxNumberMaskFormat } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { getScreenWidth, scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { useStore } from '#/core/store';
import { hasAccount } from '#/core/user/account';
import { TickVerified } from '#/icons';
import { foreignResidencies } from '../foreignResidencies';
import { useReviewInformation } from '../queries';
import { type FactSection, handleCapitalizeString, sectionsOf } from './facts';

/** The customer's details on record at the bank. */
export function AccountDetails() {
  const { t } = useTranslation();
  const translateIfKey = useTranslateIfKey();
  const user = useStore(state => state.user);
  const { data: review, ...load } = useReviewInformation(user?.id);
  const { pages, channel } = analyticsKeys;
  usePageLoad(pages.Profile_Detail, channel.More);
  return (
    <ScreenFrame contentStyle={styles.content} header={<UserInfo />}>
      <QueryGate queries={[load]} data={review}>
        {found => {
          const residencies = foreignResidencies(found);
          return (
            <>
              {sectionsOf(found, user).map(section => (
                <Facts key={section.title} {...section} />
              ))}
              {residencies.length > 0 && (
                <Section title={t('auth.tax_residency_label')}>
                  {residencies.map(({ country = '', type, number = '' }, index) => (
                    <Box key={country} gap={spacing.spacing12}>
                      {index > 0 && <Separator marginVertical="spacing0" />}
                      <TaxResidencyCard
                        country={translateIfKey(country)}
                        type={type}
                        number={taxNumberMaskFormat(number)}
                      />
                    </Box>
                  ))}
                </Section>
              )}
              {hasAccount(user) && <Nominees />}
            </>
          );
        }}
      </QueryGate>
    </ScreenFrame>
  );
}

function UserInfo() {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const kycDone = useStore(state => state.globalOptionData?.KYCSTATUS?.done?.value);
  const size = getScreenWidth(20);
  return (
    <Box style={styles.band}>
      <BlueIllustration style={styles.picture} />
      <PageNavBar background="transparent" color="whiteText" />
      <Box alignItems="center" gap={spacing.spacing4}>
        <GetUserAvatar gender={user?.gender} width={size} height={size} />
        <Text accessibilityRole="header" variant="text18SB" color="whiteText" textAlign="center">
          {user?.shortName || HYPHEN_PLACEHOLDER}
        </Text>
        {kycDone !== undefined && user?.investorDetails?.kycStatus === kycDone && (
          <Box flexDirection="row" alignItems="center" gap={spacing.spacing4}>
            <TickVerified width={scale(16)} height={scale(16)} />
            <Text variant="text12M" color="whiteText">
              {t('common.kyc_verified')}
            </Text>
          </Box>
        )}
      </Box>
    </Box>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box gap={spacing.spacing16}>
    <Text accessibilityRole="header" variant="text16SB" color="primaryText">
      {title}
    </Text>
    {children}
  </Box>
);

function Facts({ title, facts }: FactSection) {
  const { t } = useTranslation();
  return (
    <Section title={t(title)}>
      <Box style={styles.facts}>
        {facts.map(({ label, value, isWide }) => (
          <LabelValue
            key={label}
            label={t(label)}
            value={value}
            valueVariant="text14M"
            labelTestId={label}
            valueTestId={label}
            style={isWide ? styles.wide : styles.half}
          />
        ))}
      </Box>
    </Section>
  );
}

/** The people who would inherit the customer's funds. */
function Nominees() {
  const { t } = useTranslation();
  const { data, ...load } = useFetchNomineeDetails();
  const nominees = data?.filter(({ isMfNominee }) => isMfNominee);
  if (nominees?.length === 0) return null;
  return (
    <Section title={t('fd.nominee')}>
      <QueryGate isSmall queries={[load]} data={nominees}>
        {all => all.map(nominee => <Nominee key={nominee.nomineeId} nominee={nominee} />)}
      </QueryGate>
    </Section>
  );
}

function Nominee({ nominee }: { nominee: InvestorNominee }) {
  const { t } = useTranslation();
  const { name, relationshipName, dateOfBirth, guardianName, percentage } = nominee;
  const facts = [
    [t('auth.relation'), handleCapitalizeString(relationshipName)],
    [t('common.dob'), formatDateWithCustomFormat(dateOfBirth, dateFormats.DDMMYYYY_SLASH)],
    isMinor(nominee) && ageOf(dateOfBirth) > 0 && guardianName && [t('auth.guardian_name'), guardianName],
    [t('auth.holding'), percentage === undefined ? '' : `${percentage} %`],
  ].filter(fact => Array.isArray(fact));
  return (
    <Box gap={spacing.spacing12}>
      <Text variant="text14SB" color="primaryText">
        {name || HYPHEN_PLACEHOLDER}
      </Text>
      <Box style={styles.facts}>
        {facts.map(([label, value]) => (
          <LabelValue
            key={label}
            label={label}
            value={value || HYPHEN_PLACEHOLDER}
            valueVariant="text14M"
            style={styles.half}
          />
        ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  band: { paddingBottom: spacing.spacing20, overflow: 'hidden', backgroundColor: colors.primaryHeaderBg },
  picture: { position: 'absolute', top: 0, right: 0 },
  content: { gap: spacing.spacing32 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.spacing16 },
  half: { width: '50%', paddingRight: spacing.spacing12 },
  wide: { width: '100%' },
});
