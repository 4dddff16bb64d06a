/*
 * Centres a large spinner in a fixed box of 72 by 72, so its size doesn't depend on the container.
 * It has no state or timing of its own: the parent mounts it while loading and removes it
 * afterwards.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface AppLoaderProps {
  /**
   * A plain colour value, not a theme name; without it the spinner takes the theme's primary
   * colour.
   */
  progressColor?: string;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** The spinner that is shown while a chart loads. */
export function AppLoader({ progressColor, style, testId = TestID.appLoader }: AppLoaderProps) {
  const { PRIMARY } = useSdkTheme().theme.colors;
  const { loadingMoreTransactions } = useTranslations();
  return (
    <Box
      width={72}
      height={72}
      alignItems="center"
      justifyContent="center"
      style={style}
      {...getTestIdProps(testId)}
    >
      <ActivityIndicator
        accessibilityLabel={loadingMoreTransactions}
        size="large"
        color={progressColor ?? PRIMARY[500]}
      />
    </Box>
  );
}
