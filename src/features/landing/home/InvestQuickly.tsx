import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { LightBlueBG } from './art/backdrops';
import { enterModule } from './enterModule';
import { journeyOf, QUICK_INVESTMENTS, type QuickInvestment } from './quickInvestments';
import { SectionWithBackdrop } from './SectionWithBackdrop';

const ids = testIds.homeScreen;

interface InvestQuicklyProps {
  sendBtnEventonCardPress: (cta: string) => void;
}

/** Eight ways to invest with one tap. */
export function InvestQuickly({ sendBtnEventonCardPress }: InvestQuicklyProps) {
  const { t } = useTranslation();
  const press = (tile: QuickInvestment) => {
    const { user, setCurrentChannel } = useStore.getState();
    const { channel, destination, isDepositWaiting } = journeyOf(tile, Boolean(user?.id));
    enterModule(tile.title);
    sendBtnEventonCardPress(tile.cta);
    if (channel) setCurrentChannel(channel);
    // At the end of the sign-up, an insurance that they have chosen before would open instead.
    if (isDepositWaiting) useStore.setState({ preLoginFd: true, preLoginInsurance: false });
    pushOnce(...destination);
  };
  return (
    <SectionWithBackdrop Backdrop={LightBlueBG} firstHeight={scale(332)} style={styles.section}>
      <Text
        accessibilityRole="header"
        variant="text20B"
        color="casText"
        textAlign="center"
        {...testID(ids.expore_and_invest)}
      >
        {t('home.select_and_invest_quickly')}
      </Text>
      <Box style={styles.tiles}>
        {QUICK_INVESTMENTS.map((tile, index) => (
          <TouchableOpacity
            key={tile.title}
            accessibilityRole="button"
            onPress={() => press(tile)}
            style={styles.tile}
            {...testID(`${ids.expore_and_invest_icon_wrapper}${index}`)}
          >
            <Box style={styles.glyph}>
              <tile.Icon />
            </Box>
            <Text
              variant={hasLongWord(t(tile.label)) ? 'text10M' : 'text12M'}
              color="primaryText"
              textAlign="center"
              {...testID(`${tile.title}${ids.expore_invest_home_screen}`)}
            >
              {t(tile.label)}
            </Text>
          </TouchableOpacity>
        ))}
      </Box>
    </SectionWithBackdrop>
  );
}

/** In some scripts, a single word can be wider than its tile. */
const hasLongWord = (label: string) => label.split(' ').some(word => word.length > 12);

const styles = StyleSheet.create({
  section: { paddingVertical: scale(24) },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scale(18),
    marginTop: scale(20),
    paddingHorizontal: scale(8),
  },
  tile: { width: '25%', alignItems: 'center', gap: scale(8), paddingHorizontal: scale(6) },
  glyph: {
    width: scale(70),
    height: scale(70),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadii.radius16,
    backgroundColor: colors.mainBackground,
  },
});
