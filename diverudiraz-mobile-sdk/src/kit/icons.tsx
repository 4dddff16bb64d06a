/*
 * Maps icon names to ready-made components, so that screens ask getIcons for a name and needn't
 * know the drawing, colour or size behind it. Some entries are drawings used as they are; others
 * pass through tinted, which fills in a colour and a square size, and a few through rotated first,
 * which turns one drawing to another direction. Both sets are built once, when the module loads.
 * The second copies the first and replaces two entries, so an icon added to the first set appears
 * in both.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { LightColors } from '#/components/packages/palettes';
import {
  AddBankPicture,
  AddDematPicture,
  AlertDisc,
  AngleDownLine,
  AngleRightLine,
  ArrowDisc,
  ArrowDownLine,
  ArrowLeftLine,
  BarsSign,
  BellSign,
  CdslMark,
  CheckMark,
  ClockLine,
  ComingSoonPicture,
  CrossLine,
  CurrentDisc,
  EyeClosed,
  EyeOpen,
  HoldingDisc,
  InfoLine,
  LateDataPicture,
  MessageSign,
  MonthBalancePicture,
  MonthCreditPicture,
  MonthDebitPicture,
  MonthLoanPicture,
  NoInternetIcon,
  NoTransactionHistory,
  NoticeDisc,
  NsdlMark,
  OutwardSign,
  PassbookPicture,
  PellarLogo,
  PlusDisc,
  QuestionDisc,
  RadioButtonActiveIcon,
  RadioButtonInactiveIcon,
  SavingsDisc,
  ShareIcon,
  SharesDisc,
  StatementDisc,
  TestDepositoryMark,
  TickDisc,
  TitleUnderline,
  TransactionsDisc,
  TrendDownSign,
  TrendUpSign,
  UnableToProcessIcon,
  VioletCurve,
  VioletEllipse,
  WarningSign,
  WentWrongIcon,
} from '#/icons';

/**
 * The properties that callers may set on an icon, a small part of what an SVG accepts. The
 * drawings used without tinted have to cope with the same ones.
 */
export interface IconProps extends Pick<SvgProps, 'color' | 'width' | 'height' | 'onPress'> {
  style?: StyleProp<ViewStyle>;
}

export type Icon = ComponentType<IconProps>;

/**
 * Gives a drawing its default colour and a square size, 24 if none is given. The caller's props
 * are spread last and therefore win: ArrowDown is 16 by default, yet a width of 20 passed by a
 * screen would replace that and leave the height at 16. A property passed explicitly as undefined
 * also replaces its default.
 */
const tinted =
  (Drawing: ComponentType<SvgProps>, color: string, size = 24): Icon =>
  props => <Drawing color={color} width={size} height={size} {...props} />;

/**
 * The tints come from the light palette and are read once, at load. They don't follow the theme,
 * so an icon that needs another colour in the dark set must have its own entry there.
 */
const { PRIMARY, SUCCESS, WARNING, DESTRUCTIVE, NEUTRAL } = LightColors;
const WHITE = '#FFFFFF';

/** Rotates an icon. */
const rotated =
  (Drawing: Icon, degrees: number): Icon =>
  ({ style, ...props }) => (
    <Drawing {...props} style={[{ transform: [{ rotate: `${degrees}deg` }] }, style]} />
  );

/**
 * Where the two helpers are combined, tinted is the outer one: its colour and size pass through
 * rotated to the drawing, so one right-pointing disc also serves as the left one after 180
 * degrees. Rotated puts the caller's style after its own, so a transform in that style replaces
 * the rotation instead of adding to it.
 */
const icons = {
  AddBankAcc: AddBankPicture,
  AddDemat: AddDematPicture,
  AlertCircle: tinted(AlertDisc, WARNING[500], 16),
  AppEntryBanner: PassbookPicture,
  AppEntryRightArrow: tinted(AngleRightLine, WHITE, 14),
  ArrowDown: tinted(AngleDownLine, NEUTRAL[900], 16),
  ArrowRightColorPrimaryShade: tinted(ArrowDisc, PRIMARY[400]),
  AvgMontholyBalImage: MonthBalancePicture,
  AvgMontholyCreditImage: MonthCreditPicture,
  AvgMontholyDebitImage: MonthDebitPicture,
  BackgroundEllipse: VioletEllipse,
  CDSL: CdslMark,
  CircleClose: tinted(CrossLine, NEUTRAL[900]),
  CombinedTransactionEntryIcon: TransactionsDisc,
  ComingSoonIcon: ComingSoonPicture,
  ConsolidatedNetWorth: PassbookPicture,
  /** On a dark tooltip. */
  Cross: tinted(CrossLine, WHITE),
  Current: CurrentDisc,
  Danger: tinted(AlertDisc, DESTRUCTIVE[500], 14),
  DefaultNotificationLogo: NoticeDisc,
  DematReverse: tinted(BarsSign, WHITE),
  Drelmo: TestDepositoryMark,
  Equities: SharesDisc,
  ErrorFetchRecords: LateDataPicture,
  FAQ: tinted(QuestionDisc, WHITE),
  Failure: WentWrongIcon,
  HoldingDefault: HoldingDisc,
  IconLeftActive: tinted(rotated(ArrowDisc, 180), PRIMARY[500], 32),
  IconLeftDefault: tinted(rotated(ArrowDisc, 180), NEUTRAL[300], 32),
  IconRightActive: tinted(ArrowDisc, PRIMARY[500], 32),
  IconRightDefault: tinted(ArrowDisc, NEUTRAL[300], 32),
  InfoGreen: tinted(TickDisc, SUCCESS[500], 20),
  LoanEMIBalImage: MonthLoanPicture,
  Message: tinted(MessageSign, WHITE, 20),
  NSDL: NsdlMark,
  NetworthCardImage: PassbookPicture,
  NoInternet: NoInternetIcon,
  NoTransactions: NoTransactionHistory,
  PellarLogo,
  PlusRound: tinted(PlusDisc, PRIMARY[500]),
  PlusRoundWhite: tinted(PlusDisc, WHITE),
  RadioBtnActive: RadioButtonActiveIcon,
  RadioBtnInactive: RadioButtonInactiveIcon,
  Redirect: tinted(OutwardSign, WHITE, 20),
  RightArrow: tinted(AngleRightLine, PRIMARY[500], 16),
  RightIconColorPrimary: tinted(AngleRightLine, PRIMARY[500], 10),
  RightIconWhite: tinted(AngleRightLine, WHITE, 10),
  Savings: SavingsDisc,
  Share: ShareIcon,
  StatementOfAccount: StatementDisc,
  Stats: tinted(BarsSign, WHITE, 20),
  SuccessRatioAlert: UnableToProcessIcon,
  TopEllipse: VioletCurve,
  Underline: TitleUnderline,
  /** Cropped, so that it fills a narrow box. */
  ViewTransactionsRightArrow: (props: IconProps) => (
    <AngleRightLine color={WHITE} width={6} height={13} viewBox="8 4 9 16" {...props} />
  ),
  VisibilityOff: tinted(EyeClosed, WHITE, 20),
  VisibilityOn: tinted(EyeOpen, WHITE, 20),
  Warning: WarningSign,
  arrowBack: tinted(ArrowLeftLine, NEUTRAL[900]),
  arrowDown: tinted(ArrowDownLine, WHITE, 12),
  arrowUp: tinted(rotated(ArrowDownLine, 180), WHITE, 12),
  check: tinted(CheckMark, WHITE, 10),
  clock: tinted(ClockLine, NEUTRAL[900]),
  info: tinted(InfoLine, NEUTRAL[500], 16),
  infoWhite: tinted(InfoLine, WHITE, 16),
  notification: tinted(BellSign, WHITE),
  trendDown: tinted(TrendDownSign, WHITE, 16),
  trendUp: tinted(TrendUpSign, WHITE, 16),
};

/**
 * Derived from the keys above, so a new entry becomes a valid name at once, and removing one turns
 * its remaining uses into type errors.
 */
export type IconName = keyof typeof icons;

/** The second set: its arrow is white, for dark headers, and its cross is dark, for light pages. */
const iconsOnDark: typeof icons = {
  ...icons,
  arrowBack: tinted(ArrowLeftLine, WHITE),
  Cross: tinted(CrossLine, NEUTRAL[900]),
};

/** The passbook's pictures by name; some have another colour in the dark set. */
export const getIcons = (dark = false): Record<IconName, Icon> => (dark ? iconsOnDark : icons);
