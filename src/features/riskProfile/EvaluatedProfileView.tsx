import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Separator } from '#/components/global/layout/separators';
import { CornerWaves } from '#/components/global/pictures/CornerWaves';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import type { RiskProfile } from '#/core/types';
import { SvgText } from '#/icons';

const ids = testIds.riskProfileFlow.risk_profile_evaluation;

interface EvaluatedProfileViewProps {
  profile: RiskProfile;
  onRetake: () => void;
  onSave: () => void;
  onBack: () => void;
  children: ReactNode;
}

/** The result of the questionnaire. */
export function EvaluatedProfileView({
  profile: { name, description, svg },
  onRetake,
  onSave,
  onBack,
  children,
}: EvaluatedProfileViewProps) {
  const { t } = useTranslation();
  return (
    <ScreenFrame
      header={
        <>
          <CornerWaves />
          <PageNavBar background="transparent" showBackButton={false} onBackPress={onBack} />
        </>
      }
      contentStyle={styles.content}
      footer={
        <>
          <DisclaimerText />
          <Button
            label={t('common.save_continue')}
            buttonKey={ids.risk_profile_save_and_continue}
            onPress={onSave}
          />
        </>
      }
    >
      {svg && <SvgText xml={svg} width={scale(156)} height={scale(140)} />}
      <Text variant="text14" color="greyText" textAlign="center" marginTop="spacing20">
        {t('risk_profile.risk_profile_result.your_profile')}
      </Text>
      <Text accessibilityRole="header" variant="text24B" color="primaryText" textAlign="center">
        {name}
      </Text>
      <Text variant="text14" color="greyText" textAlign="center">
        {description}
      </Text>
      <Separator />
      <Text variant="text14" color="primaryText" textAlign="center">
        {t('risk_profile.risk_profile_result.not_convinced_evaluation')}
      </Text>
      <ClickableText
        variant="text14SB"
        color="primaryColor"
        testIdkey={ids.risk_profile_retake_questionnaire}
        onPress={onRetake}
      >
        {t('risk_profile.retake')}
      </ClickableText>
      {children}
    </ScreenFrame>
  );
}

function DisclaimerText() {
  const { t } = useTranslation();
  return (
    <Text variant="text12" color="greyText" textAlign="center">
      {`${t('risk_profile.risk_profile_result.you_can_always_update_profile')} `}
      <Text variant="text12Bold" color="greyText">
        {t('risk_profile.risk_profile_result.more')}
      </Text>
      {` ${t('risk_profile.risk_profile_result.section')}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: spacing.spacing8 },
});
