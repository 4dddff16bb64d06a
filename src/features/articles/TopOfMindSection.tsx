import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Svg, { Circle, Defs, Pattern, Rect } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { StarPatternIcon } from '#/icons';
import { ScrollView } from '#/platform/lists';
import { PdfReportCard } from './PdfReportCard';
import { useFetchPDFData } from './queries';

const ids = testIds.homeScreen_top_of_mind_banner;
const { pages, cta } = analyticsKeys;
const SHOWN = 2;

/** The newest of the bank's weekly articles, with a link to all of them. */
export function TopOfMindSection() {
  const { t } = useTranslation();
  const { payload } = useFetchPDFData();
  const { handleClickEvent } = usePageLoadPerVisit(pages.top_of_mind_discover_section);
  const handleViewALLArticles = () => {
    handleClickEvent(cta.VIEW_ALL_ARTICLES);
    pushOnce('top_of_mind_pdf_list');
  };
  const articles = payload?.signedUrls?.slice(0, SHOWN) ?? [];
  return (
    <Box style={styles.section}>
      <DottedGrid />
      <Box style={styles.heading}>
        <Text
          accessibilityRole="header"
          variant="text20B"
          color="casText"
          style={styles.title}
          {...testID(ids.top_of_mind_heading)}
        >
          {t('discover_banner_top_of_mind.top_of_the_mind')}
        </Text>
        <StarPatternIcon width={scale(112)} height={scale(48)} />
      </Box>
      <Text
        variant="text12M"
        color="darkGrayText"
        style={styles.subtitle}
        {...testID(ids.top_of_mind_subHeading)}
      >
        {t('discover_banner_top_of_mind.weekly_articles_subtitle')}
      </Text>
      {articles.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {articles.map((article, index) => (
            <PdfReportCard key={index} itemIndex={index} item={article} />
          ))}
        </ScrollView>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={14}
        onPress={handleViewALLArticles}
        style={styles.all}
        {...testID(ids.top_of_mind_view_all_articles_button)}
      >
        <Text variant="text12SB" color="primaryBtn">
          {t('discover_banner_top_of_mind.view_all_articles')}
        </Text>
        <ArrowRight width={scale(16)} height={scale(16)} strokeColor={colors.primaryBtn} />
      </TouchableOpacity>
    </Box>
  );
}

function DottedGrid() {
  const dots = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <Pattern id={dots} width={16} height={16} patternUnits="userSpaceOnUse">
          <Circle cx={8} cy={8} r={1} fill={colors.lightGrayText} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${dots})`} opacity={0.7} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: scale(24), backgroundColor: colors.mainBackground },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.pageSpacing,
  },
  title: { flexShrink: 1 },
  subtitle: { paddingHorizontal: spacing.pageSpacing },
  cards: { gap: scale(12), paddingHorizontal: spacing.pageSpacing, marginTop: scale(18) },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scale(4),
    marginTop: scale(18),
  },
});
