import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { VisibilityToggle } from '../buttons/VisibilityToggle';
import type { Icon } from '../icons';
import { isNarrow } from '../isNarrow';
import { Price } from '../text/Price';
import { BlueCard } from './BlueCard';

interface PortfolioHeaderProps {
  title?: string;
  subTitle?: string;
  totalValue?: number;
  description?: string;
  hideBalance?: boolean;
  /** Called with whether the amount should be hidden. Without it there is no eye button. */
  onHideToggle?: (isHidden: boolean) => void;
  /** Takes precedence over `icon`, the URL of a picture. Without either, a plain disc is shown. */
  SVGIcon?: Icon;
  icon?: string;
  noIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** From this amount on, the digits have to be smaller to fit beside the icon. */
const CRORE = 10_000_000;

/** The card at the top of an equity screen, with the number or the value of the demat account. */
export function PortfolioHeader({
  title,
  subTitle,
  totalValue = 0,
  description,
  hideBalance = false,
  onHideToggle,
  SVGIcon,
  icon,
  noIcon = false,
  style,
}: PortfolioHeaderProps) {
  const { currencySymbol } = useTranslations();
  const { fonts, style: textStyles } = useSdkTheme().theme;
  const { h2, h4, h5 } = textStyles.heading;
  return (
    <BlueCard style={[styles.card, style]}>
      <Box flexShrink={1} gap={2}>
        {title && <Text color="SHADES.WHITE_00">{title}</Text>}
        {subTitle && (
          <Text font="bold" size={isNarrow ? 'medium' : 'h5'} color="SHADES.WHITE_00">
            {subTitle}
          </Text>
        )}
        <Box flexDirection="row" alignItems="center" gap={10}>
          {totalValue !== 0 && (
            <Price
              mode="simple"
              amount={totalValue}
              currency={currencySymbol}
              labelColor="SHADES.WHITE_00"
              hide={hideBalance}
              textStyle={[fonts.bold, isNarrow ? h5 : totalValue < CRORE ? h2 : h4]}
              decimalTextStyle={[fonts.semibold, h5]}
              testId={TestID.networthValue}
            />
          )}
          {onHideToggle && <VisibilityToggle visibility={hideBalance} onPress={onHideToggle} />}
        </Box>
        {description && (
          <Text size="xsmall" color="SHADES.WHITE_00">
            {description}
          </Text>
        )}
      </Box>
      {SVGIcon ? (
        <Box style={styles.tile} backgroundColor="SHADES.WHITE_00">
          <SVGIcon width={28} height={28} />
        </Box>
      ) : (
        !noIcon &&
        (icon ? (
          <Image source={{ uri: icon }} style={styles.icon} />
        ) : (
          <Box style={styles.tile} backgroundColor="NEUTRAL.300" />
        ))
      )}
    </BlueCard>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  icon: { width: 40, height: 40 },
  tile: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
