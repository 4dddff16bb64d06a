import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Animation } from '../pictures/Animation';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { useHasElapsed } from '../useHasElapsed';

interface PageLoaderProps {
  isLoading?: boolean;
  /** Shows the app's own animation. False: a plain spinner. */
  newLoader?: boolean;
  cartLoading?: boolean;
  createHolding?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fills a screen while its data loads. */
export const PageLoader = memo(function PageLoader({
  isLoading = true,
  newLoader = true,
  cartLoading,
  createHolding,
  style,
  children,
}: PageLoaderProps) {
  const { t } = useTranslation();
  if (!isLoading) return children;
  const messages = [
    ...(cartLoading ? [t('common.loading_cart')] : []),
    ...(createHolding ? [t('common.holding_create')] : []),
  ];
  return (
    <Box
      flex={1}
      backgroundColor="mainBackground"
      padding="spacing20"
      alignItems="center"
      justifyContent="center"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={messages.join(' ') || t('common.loading')}
      style={style}
    >
      <Picture newLoader={newLoader} messages={messages} />
    </Box>
  );
});

/** Waits a moment before it shows, since fast loads need no loader. */
function Picture({ newLoader, messages }: { newLoader: boolean; messages: string[] }) {
  if (!useHasElapsed(250)) return null;
  return (
    <>
      {newLoader ? (
        <Animation name="Veltra_Loading" autoPlay size={scale(250)} />
      ) : (
        <ActivityIndicator aria-hidden color={colors.primaryColor} />
      )}
      {/* The text is in the lower part of the animation's square. */}
      <Box style={newLoader && { marginTop: -scale(80), marginBottom: scale(80) }}>
        {messages.map(text => (
          <Text key={text} variant="text14Medium" color="primaryText" textAlign="center">
            {text}
          </Text>
        ))}
      </Box>
    </>
  );
}
