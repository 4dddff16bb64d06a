import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Platform, View } from 'react-native';
import * as icons from './index';

/**
 * The pictures that must exist, by their canvas. "scales": a caller's size scales the drawing; without it a size crops
 * the drawing or adds space. A colour is the default fill of the shapes; "fixed": a caller can't replace it.
 */
const CANVASES: Record<string, string> = {
  '24x24': `DiscoverIcon DashboardIcon MoreIcon MoreActiveIcon DiscoverActiveIcon DashboardActiveIcon HomeIcon PortfolioIcon AccountIcon FixedDepositIcon FilterIcon StpIcon SwpIcon AppleLogo SwitchOffIcon`,
  '24x24 scales': `SearchIcon NewArrowRightDark MFCentralCapitalGainHistoryIconWhite`,
  '24x24 fixed #000': `CarIcon GoalHomeIcon WealthIcon ChildEducationIcon GoalsMarriageIcon GoalsVacationIcon`,
  '24x24 #222': `DiyIcon RecommendedDiyIcon`,
  '60x60 fixed #000': `EditGoalIcon`,
  '40x40': `RetirementIcon DreamCar ExoticVacation EducationIcon`,
  '60x60': `CustomisedGoal`,
  '86x85.998': `GoalPlanningRippleEffectIcon`,
  '46.349x46.348': `RippleEffectIcon`,
  '30x30': `DevindedIcon BlueLinearGradient`,
  '30x30 scales': `CustomGoalIcon`,
  '56x56': `WelcomePlenviaIcon`,
  '21.409x25.287': `MoneySafeIcon`,
  '16x16 scales': `TickVerified`,
  '40.829x48': `AccountVerified`,
  '10x8': `ArrowUp ArrowDown`,
  '48x48': `FingerPrintIcon`,
  '56x56 scales': `CapitalGainHeaderIcon`,
  '36x36 scales': `MFReportsCapitalGainCardIcon MFReportsTransactionCardIcon MFReportsHoldingStatmentIcon`,
  '20x20 scales': `MFReportsCapitalGainSmilyIcon MFCentralCapitalGainHistoryIcon`,
  '74.365x52.056': `CloudIcon`,
  '26.007x34.683': `FileIcon`,
  '93.031x85.19': `CasFileIcon`,
  '62x49.6': `GenerateCasFileIcon`,
  '90.489x116.055': `CasUploadIcon`,
  '90x123': `Consolidate`,
  '305x228': `CamsStepIcon1 CamsStepIcon2 CamsStepIcon4 CamsStepIcon5 CamsStepIcon6 CasEmailIcon CasStatementIcon`,
  '305x226': `CamsStepIcon3`,
  '335x285.381': `CompleteYourKycIcon`,
  '132x132': `AadharEsignIcon UploadPhotoIcon`,
  '86.277x86.221': `OtpAuthenticationIcon`,
  '49.5x65.792': `AccountVerifiedCartIcon`,
  '288.231x142.684': `LockIcon`,
  '132.527x105.069': `UpdateCustomerDetailIcon`,
  '300.678x177.482 #000': `SecurityTipsIcon`,
  '258.091x220.024': `RegisteredDevicesIcon`,
  '85.559x97': `SinglesMartIcon`,
  '75.707x96.999': `HappilyMarriedIcon`,
  '108.352x95.947': `CouplekidsIcon`,
  '100x96': `FamilyTeensIcon`,
  '72.066x54.874': `HomeGoalIcon`,
  '72.65x55.318': `VacationIcon`,
  '72x55': `MarriageIcon`,
  '236.009x126.378': `CapitalIcon`,
  '76.428x69.631': `CapitalReport`,
  '77x68': `BasketInvestingIcon TradingIcon GlobalInvestingIcon`,
  '77.5x68': `DematPortfolioIcon`,
  '150.745x57.284': `HatchbackCarIcon`,
  '120x120 scales': `ConservativeRiskIcon`,
  '182.938x74.236': `CarBalanceIcon`,
  '256.997x146.909': `GoalMappingIcon`,
  '288.231x203.123': `RebalancePortfolioIcon`,
  '63.065x59.804': `FamilyMemberIcon`,
  '347x137.398': `MyFamiliesIcon`,
  '288.23x190.562': `CutOffTimeIcon`,
  '288.23x143.428': `DayChangesIcon`,
  '56.464x63.105': `StartSipIcon`,
  '68.803x46.879': `NfoIcon`,
  '126x126': `SuccessfulTickIcon`,
  '366.204x605.456': `Confetti`,
  '375x425': `SuccessIcon`,
  '366.204x279.287': `SuccessDesignBg`,
  '297.304x137.12': `NoInternetIcon NoReports`,
  '297.304x137.25': `WentWrongIcon`,
  '300x250 #000': `EmptyOrderHistoryIcon EmptyReportIcon`,
  '297.304x177.263': `MySipIcon`,
  '297.304x163.393': `NoOrderIcon`,
  '297.304x137.117': `NoTransactionHistory`,
  '121x120 scales': `NoDataIcon`,
  '297x217 #000': `EmptyMyFamilyIcon`,
  '358.122x179.539': `ExistSuccessful`,
  '337.122x174.099': `PendingRequestIcon`,
  [Platform.OS === 'ios' ? '300x300 scales' : '175x175 scales']: `NoDeposit`,
  '300x250': `NoDematIcon`,
};

/** These must exist, too. Like all pictures that aren't listed here, they scale, so their canvas may have any size. */
const SCALING = `
  InvestmentProfileIcon CasIcon DepositNewIcon SystematicCalendarIcon DematNewIcon InsuranceIcon OrderHistoryIcon
  ReportIcon MyFamilyIcon AppSettingsIcon SecurityAndPrivacyOptionIcon HelpSupportIcon RateAppIcon ShareIcon LogoutIcon
  VeltraFooterLogo CreateFDIcon ModelPortfolioIcon TaxSaverFundsIcon TopRatedFundsIcon StartWith100Icon DebtFundsIcon
  EquityFundsIcon HybridFundsIcon MutualFundIcon DepositIcon DematIcon NoInvestment NoAnalytics SuccessTickIcon
  CrossTickIcon PartialOrderSuccess RiskProfileIcon RiskProfile BlueStar BlueFilter BlueBalance SelectMultipleBasketIcon
  SelectFundsIcon BlueRightArrow TransactionsIcon SwitchIcon GoalIcon EditCartPencilSvg NoNfoFound FaceIcon
  NotLinkedPanAadhaarIcon UnableToProcessIcon RadioButtonActiveIcon RadioButtonInactiveIcon SignatureInstructionIcon
  DigilockerIcon PassportOne PassportCancel GoogleIcon FacebookIcon MaleAvatar FemaleAvatar UserAvatar
  GoalInvestMoreIcon ChangeMPINOptionIcon`;

const { SVGCode, SVGGoalIcon, SVGIcon, SvgText, ...pictures } = icons;
const namesIn = (text: string) => text.trim().split(/\s+/);
const canvasOf = Object.fromEntries(
  Object.entries(CANVASES).flatMap(([canvas, names]) => namesIn(names).map(name => [name, canvas])),
);

type Canvas = { bbWidth: number; bbHeight: number; vbWidth?: number; fill?: string };

async function draw(Picture: ComponentType<object>, ...copies: object[]) {
  const elements = copies.map((props, i) => <Picture key={i} {...props} />);
  const json = JSON.stringify((await render(<View>{elements}</View>)).toJSON());
  const canvases: Canvas[] = [];
  JSON.parse(json, (_, node) => {
    if (/^RNSVGSvgView/.test(node?.type)) canvases.push(node.props);
    return node;
  });
  return { canvases, ids: [...json.matchAll(/"name":"([^"]+)"/g)].map(([, id]) => id) };
}

function describeCanvas({ bbWidth, bbHeight, vbWidth, fill = 'none' }: Canvas, callersFill?: string) {
  const root = fill === 'none' ? '' : ` ${callersFill === fill ? 'fixed ' : ''}${fill}`;
  return `${bbWidth}x${bbHeight}${vbWidth ? ' scales' : ''}${root}`;
}

test('no picture is missing', () => {
  const wanted = [...Object.keys(canvasOf), ...namesIn(SCALING)];
  expect(wanted.filter(name => !(name in pictures))).toEqual([]);
});

test.each(Object.entries(pictures))('%s', async (name, Picture) => {
  const callers = { width: 77, height: 55, fill: 'red' };
  const { canvases, ids } = await draw(Picture as ComponentType<object>, {}, callers);
  const [original, resized] = canvases;
  expect(describeCanvas(original, resized.fill)).toEqual(canvasOf[name] ?? expect.stringMatching(/ scales$/));
  expect(resized).toMatchObject({ bbWidth: 77, bbHeight: 55 });
  expect(new Set(ids).size).toBe(ids.length); // the same ids twice would mix up two pictures in a browser
});
