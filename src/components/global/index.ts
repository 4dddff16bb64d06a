// The design kit as screens take it. Its members take each other from their own modules.

export {
  AnimatedArrowRight,
  CannotBreakFDSVG,
  DematModalSvg,
  PenaltyChargeIcon,
  RebalancingHeaderSvg,
} from '#/icons';
export { AdvisoryModal } from './AdvisoryModal';
export { AlternativeOptionDivider } from './AlternativeOptionDivider';
export { AnnotatedSliderPicker } from './AnnotatedSliderPicker';
export { AppToast } from './AppToast';
export { AppUpdateModal } from './AppUpdateModal';
export { BottomSheetModal } from './BottomSheetModal';
export { Box } from './Box';
export { Button } from './Button';
export {
  CustomSeprator,
  GraySeparator,
  NormalSeparator,
  Separator,
  SingleSpace,
  TextSpace,
} from './blanks';
export { CalendarModel } from './CalendarModel';
export { CapitalGainFeatureModal } from './CapitalGainFeatureModal';
export { ChartLegend } from './ChartLegend';
export { CheckBoxField } from './CheckBoxField';
export { ClickableText } from './ClickableText';
export { CopilotSteps } from './CoachMark';
export { DatePickerModal } from './DatePickerModal';
export { DebitCardDetail } from './DebitCardDetail';
export { DrawerScreen } from './DrawerScreen';
export { DropDownControl } from './DropDownControl';
export { EnableNotificationModal, styles } from './EnableNotificationModal';
export { ExitLoadBox } from './ExitLoadBox';
export { FeedbackModal } from './FeedbackModal';
export { FieldError } from './FieldError';
export { FileUploadSection } from './FileUploadSection';
export { FocusAwareStatusBar } from './FocusAwareStatusBar';
export { FolioNumberText } from './FolioNumberText';
export { GetUserAvatar } from './GetUserAvatar';
export { GoalDetailModal } from './GoalDetailModal';
export { BaseGradientMeterChart, GradientMeterChart } from './GradientMeterChart';
export { Header } from './Header';
export { HighlightYChartDetector } from './HighlightYChartDetector';
export { HighlightYChartTooltip } from './HighlightYChartTooltip';
export { LARGE_TITLE_HEIGHT, OVERLAP_HEIGHT, SUB_TITLE_HEIGHT } from './headerHeights';
export { IllustrationSection } from './IllustrationSection';
export { InflationAdjustmentModal } from './InflationAdjustmentModal';
export { InstrumentDetailsLabelValue } from './InstrumentDetailsLabelValue';
export { InstrumentTitleWithIcon } from './InstrumentTitleWithIcon';
export { InvestMoreModal } from './InvestMoreModal';
export { MaterialInput } from './MaterialInput';
export { ModalCloseIcon } from './ModalCloseIcon';
export { OptionsRowSelector } from './OptionsRowSelector';
export { OTPInputs } from './OTPInputs';
export { PageHeader, PageHeaderIconButton, PageHeaderTitle } from './PageHeader';
export { PageLoader } from './PageLoader';
export { PageNavBar, PageNavBarIconButton, PageNavBarTitle } from './PageNavBar';
export { ProgressBar } from './ProgressBar';
export { RadioButton } from './RadioButton';
export { RangeSlider } from './RangeSlider';
export { RebalancingBanner } from './RebalancingBanner';
export { RecommendedBadge } from './RecommendedBadge';
export { SafeArea } from './SafeArea';
export { ScrollableSwipeableModal } from './ScrollableSwipeableModal';
export { SelectPortfolioModal } from './SelectPortfolioModal';
export { SimpleDataTable, VirtualizedSimpleDataTable } from './SimpleDataTable';
export {
  SimpleDataDefaultSeparator,
  SimpleDataHeaderItem,
  SimpleDataRawItem,
  SimpleDataTableHeader,
  SimpleDataTableRow,
} from './SimpleDataTableRow';
export { SipLumpsumTab } from './SipLumpsumTab';
export { SipNextDateCard } from './SipNextDateCard';
export { SipSuitableCard } from './SipSuitableCard';
export { Stepper } from './Stepper';
export { SuggestedInvestmentModal } from './SuggestedInvestmentModal';
export { SwipeableModal } from './SwipeableModal';
export { TabViewBar } from './TabViewBar';
export { TenurePicker } from './TenurePicker';
export { Text } from './Text';
export { TextInputField } from './TextInputField';
export { ToolTipComp } from './ToolTipComp';
export { WaveBackground } from './WaveBackground';
