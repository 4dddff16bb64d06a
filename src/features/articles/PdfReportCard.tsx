import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale, scaleByWidth } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { pushOnce } from '#/core/navigation/navigation';
import { dayOf } from './dayOf';
import { NewTag } from './NewTag';
import type { TopOfMindArticle } from './types';

interface PdfReportCardProps {
  /** The first card has its own colours. */
  itemIndex: number;
  item?: TopOfMindArticle;
}

/** The card of an article, which opens it. */
export function PdfReportCard({ itemIndex, item }: PdfReportCardProps) {
  const { t } = useTranslation();
  const isFirst = itemIndex === 0;
  return (
    <Box style={[styles.edge, { backgroundColor: colors[isFirst ? 'warningTextColor' : 'purple_600'] }]}>
      <Box style={[styles.card, { backgroundColor: colors[isFirst ? 'fundDividend' : 'idealWeddingColor'] }]}>
        <Text variant="text10M" color="darkGrayText">
          {dayOf(item).toUpperCase()}
        </Text>
        <Text variant="text14SB" color="primaryText" numberOfLines={3} style={styles.title}>
          {item?.title}
        </Text>
        <Button
          size="medium"
          disabled={!item?.url}
          label={t('discover_banner_top_of_mind.read_now')}
          onPress={() => pushOnce('pdf_View_screen', { params: item })}
          style={styles.button}
        />
        {item?.isNew && <NewTag />}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  edge: { width: scaleByWidth(240), paddingBottom: scale(4), borderRadius: borderRadii.radius16 },
  card: {
    flex: 1,
    gap: scale(8),
    padding: scale(16),
    borderRadius: borderRadii.radius16,
    overflow: 'hidden',
  },
  title: { flexGrow: 1, paddingRight: scale(24) },
  button: { alignSelf: 'flex-start', marginTop: scale(6) },
});
