import { useTranslation } from 'react-i18next';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { IllustrationSection } from '#/components/global/notices/IllustrationSection';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import { cacheService } from '#/core/cache';
import { storeKeys } from '#/core/cacheKeys';
import { useBankLookup } from '#/core/hooks/useBankCall';
import { leaveJourney } from '#/core/navigation/leaveJourney';
import { navigate, useParams } from '#/core/navigation/navigation';
import { refreshUser } from '#/core/session/customer';
import { useStore } from '#/core/store';
import type { RiskProfile } from '#/core/types';
import { hasAccount } from '#/core/user/account';
import { useRiskProfile } from './queries';

/** A saved risk profile, with buttons to continue or to find another one. */
export function RiskProfileResult() {
  const { t } = useTranslation();
  const { riskProfileId } = useParams<'risk_profile', 'risk_profile_result'>();
  const riskProfile = useRiskProfile(riskProfileId);

  const [proceed, isBusy] = useBankLookup(async (profile: RiskProfile) => {
    if (hasAccount(useStore.getState().user)) await refreshUser();
    await cacheService.set(storeKeys.risk_profile, profile);
    return () => leaveJourney('risk_profile');
  });

  return (
    <ScreenFrame title={t('risk_profile.risk_profile_result.title')} isBusy={isBusy}>
      <QueryGate queries={[riskProfile]} data={riskProfile.data}>
        {profile => (
          <>
            <IllustrationSection
              title={profile.name}
              illustration={profile.svg}
              style={{ marginTop: 100 }}
              getUser={() => proceed(profile)}
            />
            <Text variant="text14" color="primaryText" textAlign="center" marginTop="spacing30">
              {t('risk_profile.risk_profile_result.not_convinced_evaluation')}
            </Text>
            <ClickableText
              variant="text14SB"
              color="primaryColor"
              textAlign="center"
              onPress={() => navigate('risk_profile', { screen: 'evaluate_risk_profile' })}
            >
              {t('risk_profile.retake')}
            </ClickableText>
          </>
        )}
      </QueryGate>
    </ScreenFrame>
  );
}
