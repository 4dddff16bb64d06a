import type { ColorName } from '../theme/colors';
import type { TextVariant } from '../theme/textVariants';

export interface TextFieldState {
  filled: boolean;
  focused: boolean;
  hasError: boolean;
  editable: boolean;
  /** Gives a field that can't be edited a colour of its own. */
  showEditable?: boolean;
  searchInput?: boolean;
  largeSize?: boolean;
  /** The style of the goal screens. */
  goal?: boolean;
  /** The label stays on the border. */
  restrictType?: boolean;
  isLabelSemiBold?: boolean;
  isMonthlySipTextInputError?: boolean;
}

/** The border of a field, a cell or a circle that is still empty. */
export const EMPTY_BORDER: ColorName = 'stepperBorder';

// In each list, the first rule that applies wins.

export function labelVariant({
  isLabelSemiBold,
  focused,
  goal,
  filled,
  restrictType,
}: TextFieldState): TextVariant {
  if (isLabelSemiBold) return 'text12SemiBold';
  if (focused) return 'text12';
  if (goal) return 'text12Bold';
  return filled || restrictType ? 'text12' : 'text16M';
}

export function labelColor({ filled, focused, ...state }: TextFieldState): ColorName {
  if (!state.editable && !state.goal) return 'greyText';
  if (state.hasError && (filled || focused))
    return state.isMonthlySipTextInputError ? 'grayBlack' : 'balanceRedColor';
  if (focused) return 'primaryColor';
  return filled ? 'grayBlack' : 'greyText';
}

export function borderColor({ hasError, focused, filled, editable }: TextFieldState): ColorName {
  if (hasError) return 'balanceRedColor';
  if (focused) return 'primaryColor';
  return filled && editable ? 'grayBlack' : EMPTY_BORDER;
}

export function textColor({ editable, showEditable, searchInput, largeSize }: TextFieldState): ColorName {
  if (!editable && showEditable) return 'greyText';
  return searchInput && !largeSize ? 'whiteText' : 'primaryText';
}
