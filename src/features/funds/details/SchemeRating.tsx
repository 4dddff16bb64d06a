import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { RatingProfileIcon } from '#/icons';
import { SectionCard } from './SectionCard';

const ids = testIds.fundDetailsFlow.fund_detail_scheme_rating;

const STARS = [0, 1, 2, 3, 4];

/** Five stars. A fraction counts as a full star. */
export function SchemeRating({ fundRating }: { fundRating: number }) {
  const { t } = useTranslation();
  return (
    <SectionCard
      Icon={RatingProfileIcon}
      title={t('fund_details.scheme_rating')}
      titleKey={ids.fund_details_scheme_rating}
      aside={
        <Box alignItems="flex-end" gap={4}>
          <Box
            flexDirection="row"
            gap={4}
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${Math.min(Math.ceil(fundRating), STARS.length)}/${STARS.length}`}
            {...testID(ids.fund_details_rating_stars)}
          >
            {STARS.map(index => (
              <FontIcon
                key={index}
                name="star"
                type="solid"
                color={index < fundRating ? colors.starYellow : colors.lightGrayBorder}
              />
            ))}
          </Box>
          <Text variant="text10" color="greyText" {...testID(ids.fund_details_value_research_rating)}>
            {t('fund_details.value_research_rating')}
          </Text>
        </Box>
      }
    />
  );
}
