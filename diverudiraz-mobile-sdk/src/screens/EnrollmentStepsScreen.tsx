import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { DarkColors } from '#/components/packages/palettes';
import { Text } from '#/components/packages/Text';
import { deviceInfo } from '#/platform/deviceInfo';
import { ScrollView } from '#/platform/lists';
import { AppBar } from '../kit/bars/AppBar';
import { Button } from '../kit/buttons/Button';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens } from '../navigation/Screens';
import { useConsentEnd } from '../session/useConsentEnd';
import { useLinkAccount } from '../session/useLinkAccount';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useTranslations } from '../store/hooks';

const picture = () => require('#/assets/animations/banksDiscovery.json');

/** Explains how the first accounts are linked. */
export function EnrollmentStepsScreen() {
  const texts = useTranslations();
  const linkAccount = useLinkAccount();
  /** The consent journey ended without a consent. */
  const [hasReturned, setHasReturned] = useState(false);

  useConsentEnd(isApproved => {
    if (isApproved) Navigation.resetStack(Screens.CONSENT_STATUS);
    else setHasReturned(true);
  });

  const steps = [texts.stepOne, texts.stepTwo, texts.stepThree];
  return (
    <SafeArea bottomBarColor="NEUTRAL.900">
      {!hasReturned && <AppBar bottomBorder={false} />}
      <ScrollView contentContainerStyle={styles.content} testID={TestID.enrollmentStepContainer}>
        <Text font="semibold" size="h5" color="SHADES.WHITE_00" align="center">
          {texts.enrollToTamri}
        </Text>
        <Text size="xsmall" color="NEUTRAL.400" align="center" numberOfLines={2}>
          {texts.getCompleteView}
        </Text>
        <LottieAnimation document={picture()} size={148} />
        <Text font="semibold" size="h6" color="SHADES.WHITE_00" align="center">
          {texts.howItWorks}
        </Text>
        <Box
          alignSelf="stretch"
          minHeight={180}
          padding={20}
          borderRadius={20}
          backgroundColor="rgba(116,84,242,0.12)"
          testID={TestID.enrollmentStepsView}
        >
          {steps.map((step, index) => (
            <Step key={step} number={index + 1} text={step} isLast={index === steps.length - 1} />
          ))}
        </Box>
      </ScrollView>
      <Box padding={20} gap={16}>
        <Button
          testID={TestID.letsBeningBtn}
          label={texts.letsBegin}
          onPress={() => linkAccount()}
          style={styles.begin}
          buttonTextStyle={{ color: '#FFFFFF' }}
        />
        {hasReturned && (
          <Pressable
            accessibilityRole="button"
            hitSlop={8}
            onPress={Navigation.back}
            {...getTestIdProps(TestID.returnToParentApp)}
          >
            <Text font="semibold" size="h6" color={DarkColors.PRIMARY[600] as `#${string}`} align="center">
              {`${texts.returnTo} ${deviceInfo.appName}`}
            </Text>
          </Pressable>
        )}
      </Box>
    </SafeArea>
  );
}

const Step = ({ number, text, isLast }: { number: number; text: string; isLast: boolean }) => (
  <Box flexDirection="row" gap={12}>
    <Box alignItems="center">
      <Box
        width={24}
        height={24}
        alignItems="center"
        justifyContent="center"
        borderRadius={12}
        backgroundColor="TERTIARY.VIOLET.500"
      >
        <Text size="xsmall" color="SHADES.WHITE_00">
          {number}
        </Text>
      </Box>
      {!isLast && <Box style={styles.link} borderColor="NEUTRAL.500" />}
    </Box>
    <Box flex={1} paddingBottom={isLast ? 0 : 18}>
      <Text color="SHADES.WHITE_00">{text}</Text>
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 12, padding: 20 },
  begin: { minHeight: 48, borderRadius: 10, backgroundColor: DarkColors.PRIMARY[500] },
  link: { flexGrow: 1, minHeight: 18, width: 1, borderLeftWidth: 1, borderStyle: 'dashed' },
});
