import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LiveRegion } from '#/components/LiveRegion';
import { NoSearchResults } from '#/icons';
import { Text } from '../Text';
import { scale } from '../theme/scale';
import { spacing } from '../theme/spacing';

interface NoResultsViewProps {
  icon?: ReactNode;
  heading?: string;
  subHeading?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The empty state of a list, with an icon. */
export function NoResultsView({ icon, heading, subHeading, containerStyle }: NoResultsViewProps) {
  const { t } = useTranslation();
  const title = heading ?? t('common.no_result_header');
  return (
    <LiveRegion announcement={title} style={[styles.view, containerStyle]}>
      {icon ?? <NoSearchResults />}
      <Text variant="text20B" color="primaryText" textAlign="center" marginTop="spacing24">
        {title}
      </Text>
      <Text variant="text14M" color="lightPlaceHolder" textAlign="center" style={styles.subHeading}>
        {subHeading ?? t('common.no_result_sub_header')}
      </Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', marginTop: scale(100), paddingHorizontal: spacing.pageSpacing },
  subHeading: { marginTop: scale(8), maxWidth: '75%' },
});
