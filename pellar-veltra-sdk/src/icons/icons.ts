/*
 * Maps the package's icon names to plain line drawings and hands out that one map whatever the
 * background, so a drawing gets its colour from the props its caller passes. Several names share a
 * drawing: `InfoLine` stands in for `Shield`, `Users` and `Bank` alike.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import {
  ArrowLeftLine,
  CheckLine,
  CrossLine,
  InfoLine,
  NoSearchResults,
  SearchIcon,
  SuccessIcon,
  UnableToProcessIcon,
  WentWrongIcon,
} from '#/icons';

/**
 * `satisfies` checks the values but keeps the literal keys; annotated as a `Record`, the object
 * would turn `IconName` into plain `string`.
 */
const icons = {
  Failure: WentWrongIcon,
  PellarLogo: InfoLine,
  Check: CheckLine,
  ArrowBack: ArrowLeftLine,
  SearchIcon,
  AccSuccess: CheckLine,
  AccPending: InfoLine,
  AccFailure: CrossLine,
  AlertCircle: InfoLine,
  AlertRound: InfoLine,
  ArrowRightCircle: InfoLine,
  BankProcessingCircle: InfoLine,
  SearchFail: NoSearchResults,
  MobileBanking: InfoLine,
  Users: InfoLine,
  BankProcessing: InfoLine,
  Block: InfoLine,
  ConsentSuccess: SuccessIcon,
  SearchBank: NoSearchResults,
  SuccessRatioAlert: UnableToProcessIcon,
  InfoGreen: InfoLine,
  InfoWarning: InfoLine,
  Shield: InfoLine,
  ShieldTickPale: InfoLine,
  TickCircle: CheckLine,
  Close: CrossLine,
  Bank: InfoLine,
  Equity: InfoLine,
} satisfies Record<string, ComponentType<SvgProps>>;

export type IconName = keyof typeof icons;

/** The package's icons by name; `isDark` chooses those for dark ground. */
export const getIcons = (_isDark: boolean): Record<IconName, ComponentType<SvgProps>> => icons;
