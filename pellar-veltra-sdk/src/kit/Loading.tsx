import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import redirecting from '#/assets/animations/redirecting.json';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import type { LottieDocument } from '#/components/animation/lottie';
import { LiveRegion } from '#/components/LiveRegion';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { after } from '#/core/clock';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useTranslations } from '../state/SdkContext';
import { PoweredBy } from './PoweredBy';
import { SafeArea } from './SafeArea';

const STEP_DURATION = 3000;

interface LoadingProps {
  title?: string;
  description?: string;
  lottie?: LottieDocument;
  /** Shows the texts of `descriptionArr` one after the other. */
  multiDescription?: boolean;
  descriptionArr?: string[];
  style?: StyleProp<ViewStyle>;
}

/** A page that shows while the customer has to wait. */
export function Loading({
  title,
  description,
  lottie,
  multiDescription = false,
  descriptionArr = [],
  style,
}: LoadingProps) {
  const translate = useTranslations();
  const { scale } = useSdkTheme();
  const [index, setIndex] = useState(0);
  const count = multiDescription ? descriptionArr.length : 0;
  useEffect(() => {
    if (count) return after(STEP_DURATION, () => setIndex((index + 1) % count));
  }, [index, count]);
  const text = (count && descriptionArr[index]) || (description ?? translate('redirectionTitle'));
  return (
    <SafeArea disableLoading>
      <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal={20} gap={8} style={style}>
        <LottieAnimation document={lottie ?? redirecting} size={scale(lottie ? 260 : 56)} />
        {title && (
          <Text size="medium" align="center" {...getTestIdProps(TestID.title)}>
            {title}
          </Text>
        )}
        <LiveRegion announcement={text} style={{ minHeight: scale(40) }}>
          <Text color="NEUTRAL.700" align="center" {...getTestIdProps(TestID.description)}>
            {text}
          </Text>
        </LiveRegion>
      </Box>
      <PoweredBy />
    </SafeArea>
  );
}
