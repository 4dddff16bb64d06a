import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Button } from '#/components/global/buttons/Button';
import { Spinner } from '#/components/global/notices/Spinner';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { CloudClockIcon, GenerateCasFileIcon } from '#/icons';

const ids = testIds.casUploadFlow.casBanners;

/** Says that the imported holdings are available. */
export const CasSyncedBanner = ({ onPress }: { onPress: () => void }) => (
  <Banner
    background="success_100"
    color="success_900"
    title="cas.investments_synced"
    description="cas.view_investments"
    mark={<Arrow color="success_900" />}
    picture={<FontIcon name="check-circle" type="solid" size={scale(48)} color={colors.successColor} />}
    onPress={onPress}
  />
);

interface CasUploadBannerProps {
  onPress: () => void;
  isLoading: boolean;
  isSyncButton?: boolean;
}

/** Offers to import holdings from elsewhere. */
export function CasUploadBanner({ onPress, isLoading, isSyncButton }: CasUploadBannerProps) {
  if (isSyncButton) return <SyncExternalInvestmentButton onPress={onPress} isLoading={isLoading} />;
  return (
    <Banner
      background="idealWeddingColor"
      color="purple_900"
      title="cas.external_investments"
      description="cas.import_external_investments_desc_dashboard"
      mark={isLoading ? <Spinner size="small" color={colors.purple_900} /> : <Arrow color="purple_900" />}
      picture={<GenerateCasFileIcon />}
      disabled={isLoading}
      onPress={onPress}
    />
  );
}

function SyncExternalInvestmentButton({ onPress, isLoading }: Omit<CasUploadBannerProps, 'isSyncButton'>) {
  const { t } = useTranslation();
  return (
    <Box gap={scale(8)}>
      <Text variant="text12" color="greyText" textAlign="center">
        {t('common.sync_regularly_to_know_latest_holdings_value')}
      </Text>
      <Button
        size="large"
        label={t('common.sync_external_investment')}
        disabled={isLoading}
        onPress={onPress}
      />
    </Box>
  );
}

/** Says that the import is in progress. */
export const CasInProgressBanner = () => (
  <Banner
    background="warningBackgroundColor"
    color="yellow_900"
    title="cas.syncing_investments"
    description="cas.syncing_investments_desc"
    picture={
      <Box style={styles.badge}>
        <CloudClockIcon width={48} height={48} />
      </Box>
    }
  />
);

interface BannerProps {
  background: ColorName;
  color: ColorName;
  title: TextKey;
  description: TextKey;
  picture: ReactNode;
  /** Shown after the title. */
  mark?: ReactNode;
  disabled?: boolean;
  /** Without it, the banner can't be pressed. */
  onPress?: () => void;
}

function Banner({ background, color, title, description, picture, mark, disabled, onPress }: BannerProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={[styles.banner, { backgroundColor: colors[background] }]}
      {...testID(ids.cas_banner)}
    >
      <Box flexShrink={1}>
        <Box style={styles.title}>
          <Text variant="text14SB" color={color} flexShrink={1} {...testID(ids.cas_banner_title)}>
            {t(title)}
          </Text>
          {mark}
        </Box>
        <Text variant="text12" color={color} marginTop="spacing4" {...testID(ids.cas_banner_description)}>
          {t(description)}
        </Text>
      </Box>
      {picture}
    </TouchableOpacity>
  );
}

const Arrow = ({ color }: { color: ColorName }) => (
  <ArrowRight width={scale(16)} height={scale(16)} strokeColor={colors[color]} />
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(16),
    minHeight: scale(108),
    padding: scale(14),
    borderRadius: borderRadii.cardBorderRadius,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
  badge: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: colors.warning_300,
  },
});
