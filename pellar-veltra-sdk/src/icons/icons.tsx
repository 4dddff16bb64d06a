/*
 * Builds two sets of icons when the module loads, one from the light palette and one from the
 * dark, and lets the caller pick a set by background. Drawings that take a single colour are
 * wrapped so that they carry it with them; the others go into both sets unchanged.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { DarkColors, LightColors } from '#/components/packages/palettes';
import {
  AlertDisc,
  ArrowDisc,
  ArrowLeftLine,
  BankAccountSign,
  BankDisc,
  BankLine,
  BlockedLine,
  CheckMark,
  ClockDisc,
  CrossDisc,
  CrossLine,
  DematAccountSign,
  MobileLine,
  NoSearchResults,
  PellarLogo,
  PeopleLine,
  SearchIcon,
  ShieldLine,
  SuccessTickIcon,
  TickDisc,
  UnableToProcessIcon,
  WentWrongIcon,
} from '#/icons';

type Icon = ComponentType<SvgProps>;

/**
 * The props come after the colour, so a `color` given at the place of use replaces the palette's.
 */
const tinted =
  (Drawing: Icon, color: string): Icon =>
  props => <Drawing color={color} {...props} />;

/**
 * Must return the same names for either palette, since `IconName` is read from the light set
 * alone. In the dark set, for example, `AccPending` is `ClockDisc` in `DarkColors.WARNING[500]`.
 */
const iconsOn = ({
  PRIMARY,
  SUCCESS,
  WARNING,
  DESTRUCTIVE,
  NEUTRAL,
  SHADES,
  VIOLET,
}: typeof LightColors) => ({
  Failure: WentWrongIcon,
  PellarLogo,
  Check: tinted(CheckMark, SHADES.WHITE_00),
  ArrowBack: tinted(ArrowLeftLine, SHADES.WHITE_00),
  SearchIcon: tinted(SearchIcon, NEUTRAL[500]),
  AccSuccess: tinted(TickDisc, SUCCESS[500]),
  AccPending: tinted(ClockDisc, WARNING[500]),
  AccFailure: tinted(CrossDisc, DESTRUCTIVE[500]),
  AlertCircle: tinted(AlertDisc, WARNING[500]),
  AlertRound: tinted(AlertDisc, WARNING[500]),
  ArrowRightCircle: tinted(ArrowDisc, PRIMARY[500]),
  BankProcessingCircle: BankDisc,
  SearchFail: NoSearchResults,
  MobileBanking: tinted(MobileLine, PRIMARY[500]),
  Users: tinted(PeopleLine, PRIMARY[500]),
  BankProcessing: tinted(BankLine, PRIMARY[500]),
  Block: tinted(BlockedLine, PRIMARY[500]),
  ConsentSuccess: SuccessTickIcon,
  SearchBank: NoSearchResults,
  SuccessRatioAlert: UnableToProcessIcon,
  InfoGreen: tinted(TickDisc, SUCCESS[500]),
  InfoWarning: tinted(AlertDisc, WARNING[600]),
  Shield: tinted(ShieldLine, VIOLET[500]),
  ShieldTickPale: tinted(ShieldLine, WARNING[600]),
  TickCircle: tinted(TickDisc, SUCCESS[500]),
  Close: tinted(CrossLine, SUCCESS[500]),
  Bank: BankAccountSign,
  Equity: DematAccountSign,
});

/**
 * Built once, outside rendering: wrapping a drawing anew on each render would give React a new
 * component type and remount the icon.
 */
const icons = { light: iconsOn(LightColors), dark: iconsOn(DarkColors) };

export type IconName = keyof typeof icons.light;

/** The package's icons by name, in the colours for a light or a dark background. */
export const getIcons = (isDark: boolean): Record<IconName, Icon> => icons[isDark ? 'dark' : 'light'];
