import type { ColorName } from '#/components/packages/theme';

const HEX = /^#([\da-f]{3}|[\da-f]{6})$/i;

/** Makes a hex colour translucent. `alpha` is above 0, up to 1. Other notations are returned unchanged. */
export function getTranslucentColor(color: string, alpha?: number): string {
  const [, digits] = HEX.exec(color) ?? [];
  if (!digits) return color;
  const long = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const channels = [0, 2, 4].map(index => Number.parseInt(long.slice(index, index + 2), 16));
  return `rgba(${channels.join(',')},${alpha && alpha > 0 && alpha <= 1 ? alpha : 1})`;
}

/** The colour of a gain or a loss, on white or on blue. */
export function getTrendColor(change = 0, onBlue = false): ColorName {
  if (change === 0) return onBlue ? 'SHADES.WHITE_00' : 'NEUTRAL.500';
  if (change < 0) return onBlue ? 'SECONDARY.200' : 'SECONDARY.400';
  return onBlue ? 'SUCCESS.200' : 'SUCCESS.400';
}

/** The colours for the badge of a purchase or a sale: its background and its text. */
export const getBuySellColor = (type = ''): [ColorName, ColorName] =>
  type.toLowerCase() === 'sell' ? ['SECONDARY.50', 'SECONDARY.400'] : ['SUCCESS.50', 'SUCCESS.400'];

export const getCardElevationStyle = () => ({
  shadowColor: '#101828',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.2,
  shadowRadius: 3.84,
  elevation: 3,
});
