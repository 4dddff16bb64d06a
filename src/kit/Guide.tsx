import { Box } from '#/components/global/Box';
import { LabelValue } from '#/components/global/lists/LabelValue';

/** Which component to use, where several are similar. */
const GUIDE = {
  'A screen': 'ScreenFrame. Its header is PageNavBar, or instead PageHeader (large title, search) or Header',
  Tabs: 'TabPages, under TabViewBar',
  'Data from the bank': 'QueryGate; inside it, PagedList for paged lists',
  'A row, a value': 'ListRow, LabelValue; for columns SimpleDataTable',
  'A question, a message': 'BottomModalWithDualButton, BottomModalWithSingleButton',
  'Another sheet':
    'SwipeableModal; ScrollableSwipeableModal when its middle scrolls; BottomSheetModal for a long list',
  'A text, an amount': 'TextInputField, AmountField; MaterialInput is the older, underlined style',
  'A choice':
    'DropDown; DropDownControl if a press opens something else; ChoiceSheet for a short list; RadioButton on the page itself',
  'A date':
    'DatePickerField; DatePickerModal if something else opens it; CalendarModel for a range up to today',
  'A duration': 'TenurePicker',
  'A code': 'PinValidationCode for MPIN and OTP; OTPInputs only for four digits that may be visible',
};

export const Guide = () => (
  <Box gap={6}>
    {Object.entries(GUIDE).map(([purpose, components]) => (
      <LabelValue key={purpose} isBeside label={purpose} value={components} valueVariant="text12" />
    ))}
  </Box>
);
