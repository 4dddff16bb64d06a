import { Box } from '#/components/global/Box';
import { LabelValue } from '#/components/global/lists/LabelValue';

/** Which component to use, where several are similar. */
const GUIDE = {
  'A screen':
    'ScreenFrame. Its header is PageNavBar; in its place PageHeader (large title, search) or Header',
  Tabs: 'TabPages, under TabViewBar',
  'What the bank sends': 'QueryGate; inside it, PagedList for what comes in pages',
  'A row, a figure': 'ListRow, LabelValue; for columns SimpleDataTable',
  'A question, a message': 'BottomModalWithDualButton, BottomModalWithSingleButton',
  'Another sheet':
    'SwipeableModal; ScrollableSwipeableModal when its middle scrolls; BottomSheetModal for a long list',
  'A text, an amount': 'TextInputField, AmountField; MaterialInput is the older look, on a line',
  'One of many':
    'DropDown; DropDownControl when the press opens something else; ChoiceSheet for a few, RadioButton on the page',
  'A date':
    'DatePickerField; DatePickerModal when something else opens it; CalendarModel for a range until today',
  'A duration': 'TenurePicker',
  'A code': 'PinValidationCode for MPIN and OTP; OTPInputs only where four digits may be seen',
};

export const Guide = () => (
  <Box gap={6}>
    {Object.entries(GUIDE).map(([need, members]) => (
      <LabelValue key={need} isBeside label={need} value={members} valueVariant="text12" />
    ))}
  </Box>
);
