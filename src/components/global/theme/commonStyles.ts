import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { lineWidth, scale } from './scale';
import { borderRadii, spacing } from './spacing';
import { textVariants } from './textVariants';

const pill = {
  flexShrink: 0,
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: scale(6),
  paddingHorizontal: scale(12),
  borderRadius: borderRadii.radius24,
  backgroundColor: colors.primaryBg,
} as const;

/** The white card with a thin border that most figures are shown on. */
export const cardFrame = {
  borderWidth: 1,
  borderColor: colors.cardBorderColor,
  borderRadius: borderRadii.cardBorderRadius,
  backgroundColor: colors.mainBackground,
} as const;

/** A frame round a few facts that belong together. */
export const outlinedCard = {
  padding: spacing.spacing16,
  borderWidth: 1,
  borderColor: colors.separatorColor,
  borderRadius: borderRadii.radius12,
} as const;

/** Styles that several components and screens share. */
export const commonStyles = StyleSheet.create({
  /** A header whose lower part the page's first card overlaps. */
  doubleHeaderStyle: { height: scale(120), zIndex: -1, paddingBottom: scale(60) },
  simpleHeaderStyle: { zIndex: -1 },
  flex_1: { flex: 1 },
  optionRowSelectorBox: { ...pill, marginHorizontal: scale(4) },
  optionRowSelectorBoxForHundHistoryChart: { ...pill, justifyContent: 'space-between' },
  languageChip: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.spacing16,
    borderWidth: lineWidth,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.radius12,
  },
  languageSettingRowCTA: {
    paddingVertical: spacing.spacing4,
    paddingHorizontal: spacing.spacing8,
    borderRadius: borderRadii.radius4,
    backgroundColor: colors.lightGreyDFE0E4,
  },
  textAlignLeft: { textAlign: 'left' },
});

const noSpacing = { margin: 0, padding: 0 };

/** The text beside the check box for accepting terms. */
export const tncCommonBoldAndLinkTextStyles = {
  customBoxStyle: { flex: 1 },
  linkTextStyle: { ...textVariants.text12SB, color: colors.primaryColor, ...noSpacing },
  normalTextStyle: { ...textVariants.text12, color: colors.greyText, ...noSpacing },
};

export const tncAndCommissionTextAndLinkStyles = {
  linkTextStyle: textVariants.text14SB,
  normalTextStyle: { ...textVariants.text14, color: colors.text_600 },
  mainTextStyle: { textAlign: 'left', marginVertical: scale(16) },
  boldTextStyle: { ...textVariants.text14M, color: colors.text_600 },
} as const;

export const cutOffMsgBoldAndLinkTextStyles = {
  linkTextStyle: tncCommonBoldAndLinkTextStyles.linkTextStyle,
  normalTextStyle: tncCommonBoldAndLinkTextStyles.normalTextStyle,
};
