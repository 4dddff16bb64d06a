// The names of all components of the design kit. Import each from its own file, as the rest of the app does.

export {
  AnimatedArrowRight,
  CannotBreakFDSVG,
  DematModalSvg,
  PenaltyChargeIcon,
  RebalancingHeaderSvg,
} from '#/icons';
export { Box } from './Box';
export { FocusAwareStatusBar } from './bars/FocusAwareStatusBar';
export { Header } from './bars/Header';
export { LARGE_TITLE_HEIGHT, OVERLAP_HEIGHT, SUB_TITLE_HEIGHT } from './bars/headerHeights';
export { PageHeader, PageHeaderIconButton, PageHeaderTitle } from './bars/PageHeader';
export { PageNavBar, PageNavBarIconButton, PageNavBarTitle } from './bars/PageNavBar';
export { Stepper } from './bars/Stepper';
export { TabViewBar } from './bars/TabViewBar';
export { Button } from './buttons/Button';
export { ClickableText } from './buttons/ClickableText';
export { FilterButton } from './buttons/FilterButton';
export { ChartLegend } from './charts/ChartLegend';
export { HighlightYChartDetector } from './charts/HighlightYChartDetector';
export { HighlightYChartTooltip } from './charts/HighlightYChartTooltip';
export { ProgressBar } from './charts/ProgressBar';
export { AmountField } from './fields/AmountField';
export { CalendarModel } from './fields/CalendarModel';
export { CheckBoxField } from './fields/CheckBoxField';
export { DropDownControl } from './fields/DropDownControl';
export { FieldError } from './fields/FieldError';
export { FileUploadSection } from './fields/FileUploadSection';
export { OptionsRowSelector } from './fields/OptionsRowSelector';
export { OTPInputs } from './fields/OTPInputs';
export { RadioButton } from './fields/RadioButton';
export { RangeSlider } from './fields/RangeSlider';
export { SipLumpsumTab } from './fields/SipLumpsumTab';
export { TenurePicker } from './fields/TenurePicker';
export { TextInputField } from './fields/TextInputField';
export { AlternativeOptionDivider } from './layout/AlternativeOptionDivider';
export { SafeArea } from './layout/SafeArea';
export { ScreenFrame } from './layout/ScreenFrame';
export { CustomSeprator, Separator, TextSpace } from './layout/separators';
export { DebitCardDetail } from './lists/DebitCardDetail';
export { FolioNumberText } from './lists/FolioNumberText';
export { GetUserAvatar } from './lists/GetUserAvatar';
export { InstrumentTitleWithIcon } from './lists/InstrumentTitleWithIcon';
export { LabelPill } from './lists/LabelPill';
export { LabelValue } from './lists/LabelValue';
export { ListRow } from './lists/ListRow';
export { RecommendedBadge } from './lists/RecommendedBadge';
export { SimpleDataTable, VirtualizedSimpleDataTable } from './lists/SimpleDataTable';
export {
  SimpleDataDefaultSeparator,
  SimpleDataHeaderItem,
  SimpleDataRawItem,
  SimpleDataTableHeader,
  SimpleDataTableRow,
} from './lists/SimpleDataTableRow';
export { SipNextDateCard } from './lists/SipNextDateCard';
export { SipSuitableCard } from './lists/SipSuitableCard';
export { AppToast } from './notices/AppToast';
export { CopilotSteps } from './notices/CoachMark';
export { ExitLoadBox } from './notices/ExitLoadBox';
export { IllustrationSection } from './notices/IllustrationSection';
export { Note } from './notices/Note';
export { PageLoader } from './notices/PageLoader';
export { QueryGate } from './notices/QueryGate';
export { RebalancingBanner } from './notices/RebalancingBanner';
export { ToolTipComp } from './notices/ToolTipComp';
export { AdvisoryModal } from './sheets/AdvisoryModal';
export { BottomSheetModal } from './sheets/BottomSheetModal';
export { CapitalGainFeatureModal } from './sheets/CapitalGainFeatureModal';
export { DatePickerModal } from './sheets/DatePickerModal';
export { EnableNotificationModal, styles } from './sheets/EnableNotificationModal';
export { FeedbackModal } from './sheets/FeedbackModal';
export { GoalDetailModal } from './sheets/GoalDetailModal';
export { InflationAdjustmentModal } from './sheets/InflationAdjustmentModal';
export { InvestMoreModal } from './sheets/InvestMoreModal';
export { ModalCloseIcon } from './sheets/ModalCloseIcon';
export { ScrollableSwipeableModal } from './sheets/ScrollableSwipeableModal';
export { SwipeableModal } from './sheets/SwipeableModal';
export { Text } from './Text';
export { AnnotatedSliderPicker } from './unused/AnnotatedSliderPicker';
export { AppUpdateModal } from './unused/AppUpdateModal';
export { DrawerScreen } from './unused/DrawerScreen';
export { BaseGradientMeterChart, GradientMeterChart } from './unused/GradientMeterChart';
export { InstrumentDetailsLabelValue } from './unused/InstrumentDetailsLabelValue';
export { MaterialInput } from './unused/MaterialInput';
export { SelectPortfolioModal } from './unused/SelectPortfolioModal';
export { SuggestedInvestmentModal } from './unused/SuggestedInvestmentModal';
export { GraySeparator, NormalSeparator, SingleSpace } from './unused/separators';
export { WaveBackground } from './unused/WaveBackground';
