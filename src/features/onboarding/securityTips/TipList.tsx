import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { SecurityTipsIconDonts, SecurityTipsIconDos } from '#/icons';
import { FlatList } from '#/platform/lists';
import { en } from '#/translations/en';

const keysOf = <T extends string>(texts: Record<T, string>) => Object.keys(texts) as T[];

const { do: dos, dont: donts } = en.translation.security_tips;
const DOS = keysOf(dos).map(key => `security_tips.do.${key}` as const);
const DONTS = keysOf(donts).map(key => `security_tips.dont.${key}` as const);

/** What to do for safe banking. */
export const SecurityTipsDo = () => <TipList good />;

/** What to avoid. */
export const SecurityTipsDont = () => <TipList good={false} />;

function TipList({ good }: { good: boolean }) {
  const { t } = useTranslation();
  const Picture = good ? SecurityTipsIconDos : SecurityTipsIconDonts;
  return (
    <Box flex={1}>
      <View style={styles.picture} pointerEvents="none">
        <Picture />
      </View>
      <FlatList
        data={good ? DOS : DONTS}
        keyExtractor={key => key}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <Box flexDirection="row" gap={spacing.spacing12}>
            <Badge good={good} />
            <Text variant="text14" color="primaryText" flex={1}>
              {t(item)}
            </Text>
          </Box>
        )}
      />
    </Box>
  );
}

const Badge = ({ good }: { good: boolean }) => (
  <Box style={styles.badge} backgroundColor={good ? 'dullRequestGreen' : 'errorBackground'}>
    <FontIcon
      name={good ? 'check' : 'times'}
      type="light"
      size={scale(11)}
      color={good ? colors.successColor : colors.error}
    />
  </Box>
);

const styles = StyleSheet.create({
  badge: {
    width: scale(22),
    height: scale(22),
    borderRadius: scale(22),
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.5 },
  list: { padding: spacing.pageSpacing, gap: spacing.spacing16 },
});
