// Layout units, and milliseconds for what moves.

export const CORNER_RADIUS = {
  SMALL: 4,
  MEDIUM: 8,
  LARGE: 12,
  X_LARGE: 20,
  CORNER_RADIUS_2: 2,
  CORNER_RADIUS_3: 3,
  CORNER_RADIUS_6: 6,
  CORNER_RADIUS_10: 10,
  CORNER_RADIUS_12: 12,
  CORNER_RADIUS_14: 14,
  CORNER_RADIUS_15: 15,
  CORNER_RADIUS_16: 16,
  CORNER_RADIUS_20: 20,
  CORNER_RADIUS_24: 24,
  CORNER_RADIUS_28: 28,
  CORNER_RADIUS_30: 30,
} as const;

export const BORDER_WIDTH = { THIN: 0.5, REGULAR: 1, HEAVY: 1.5 } as const;

export const SPACING = {
  XX_SM: 4,
  X_SM: 8,
  SM: 12,
  MD: 16,
  BIG: 20,
  X_BIG: 24,
  XX_BIG: 28,
  XXX_BIG: 32,
  LG: 40,
  X_LG: 48,
  XX_LG: 64,
  XXX_LG: 80,
  HUGE: 96,
  X_HUGE: 128,
  XX_HUGE: 160,
  XXX_HUGE: 192,
} as const;

export const SIZE_CONSTANTS = {
  XX_SM: 4,
  X_SM: 8,
  SM: 12,
  MD: 16,
  BIG: 20,
  X_BIG: 24,
  XX_BIG: 28,
  XXX_BIG: 32,
  LG: 40,
  X_LG: 48,
  XX_LG: 64,
  XXX_LG: 80,
  HUGE: 96,
  X_HUGE: 128,
  XX_HUGE: 160,
  XXX_HUGE: 192,
} as const;

export const ICON_SIZES = { SMALL: 16, MEDIUM: 20, LARGE: 24 } as const;

export const FONT_CONSTANTS = {
  FONT_10: 10,
  FONT_12: 12,
  FONT_14: 14,
  FONT_16: 16,
  FONT_18: 18,
  FONT_36: 36,
} as const;

export const ANIMATION_DURATION = {
  DURATION_100: 100,
  DURATION_150: 150,
  DURATION_200: 200,
  DURATION_300: 300,
  DURATION_400: 400,
  DURATION_500: 500,
  DURATION_600: 600,
  DURATION_700: 700,
  DURATION_800: 800,
  DURATION_3000: 3000,
  DURATION_5000: 5000,
} as const;

export const INTERVAL_TIME = { INTERVAL_100: 100, INTERVAL_200: 200, INTERVAL_1000: 1000 } as const;

export const BADGE_LIMIT = { MAX_99: 99 } as const;
