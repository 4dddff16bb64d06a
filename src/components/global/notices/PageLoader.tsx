import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { Animation } from '../Animation';
import { Box } from '../Box';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { useIsLate } from '../useIsLate';

interface PageLoaderProps {
  isLoading?: boolean;
  /** The app's own animation; false for a plain spinner. */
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
  if (!isLoading) return children;
  return (
    <Box
      flex={1}
      backgroundColor="mainBackground"
      padding="spacing20"
      alignItems="center"
      justifyContent="center"
      accessibilityRole="progressbar"
      style={style}
    >
      <Picture {...{ newLoader, cartLoading, createHolding }} />
    </Box>
  );
});

/** What comes within a moment needs none. */
function Picture({ newLoader, cartLoading, createHolding }: PageLoaderProps) {
  const { t } = useTranslation();
  if (!useIsLate(250)) return null;
  return (
    <>
      {newLoader ? (
        <Animation name="Veltra_Loading" autoPlay size={scale(250)} />
      ) : (
        <ActivityIndicator color={colors.primaryColor} />
      )}
      {/* The texts stand in the lower part of the animation's square. */}
      <Box style={newLoader && { marginTop: -scale(80), marginBottom: scale(80) }}>
        {cartLoading && (
          <Text variant="text14Medium" color="primaryText" textAlign="center">
            {t('common.loading_cart')}
          </Text>
        )}
        {createHolding && (
          <Text variant="text14Medium" color="primaryText" textAlign="center">
            {t('common.holding_create')}
          </Text>
        )}
      </Box>
    </>
  );
}
