/*
 * Turns the sandbox's fund records into the answers that an app's fund screens read: list rows,
 * full details, plan limits, price histories, holdings and peer comparisons. Most figures are
 * derived on demand from a fund's id, launch date, category and price history, so the same fund
 * gives the same pseudo-random figures again. New funds on offer are built once, when the module
 * loads, from the first entries of the ordinary funds. Because they inherit data that isn't
 * theirs, the functions for details, history, securities and peers check for them and blank or
 * skip what needs a past.
 */
import dayjs from 'dayjs';
import type { FundDetailData, SchemeListItem } from '#/bank/funds/fundRecord';
import { ORDER_CODES } from '../codes.ts';
import { fundManagersOf } from '../data/fundManagers.ts';
import {
  ASSETS,
  assetOf,
  type Fund,
  funds,
  instrumentCategories,
  longNamedFunds,
  seriesFunds,
} from '../data/funds.ts';
import { fundHouses } from '../data/investing.ts';
import { dayText, isExchangeOpen, openDayUntil, today } from './daysInIndia.ts';
import { twoDecimals } from './figures.ts';
import {
  benchmarkOf,
  gainOver,
  growthOver,
  latestDay,
  latestMove,
  type Priced,
  priceHistoryOf,
  ratiosOf,
  starsOf,
} from './prices.ts';
import { seededRandom } from './seededRandom.ts';

/**
 * The longest history that is handed out. It is the default for benchmarks and the upper limit for
 * funds.
 */
const FIVE_YEARS = 5;

/** A pseudo-random figure, which is always the same for a fund. */
const between = ({ id }: Fund, low: number, high: number, salt = 1) =>
  twoDecimals(low + ((id * 7919 * salt) % 1000) / (1000 / (high - low)));

/**
 * The days of the month for the smaller plans, as comma-separated text. An id divisible by three
 * gets the short list: 1902 may run on the 1st, 10th and 20th, while 1901 has seven days to choose
 * from.
 */
const daysOf = (fund: Fund) => (fund.id % 3 ? '1,5,10,15,20,25,28' : '1,10,20');

/**
 * The limits of a plan. Small amounts must be multiples of a hundred. Larger ones can be anything, but run on fewer
 * days.
 */
const slabs = (fund: Fund, systematicMethodType: number, minAmount: number) =>
  [
    { minInstallmentAmount: minAmount, maxInstallmentAmount: 50_000, multiplier: 100, dates: daysOf(fund) },
    { minInstallmentAmount: 2 * minAmount, maxInstallmentAmount: 1_000_000, multiplier: 1, dates: '5,15,25' },
  ].map(slab => ({
    ...slab,
    systematicMethodType,
    frequency: ORDER_CODES.SYSTEMATICMETHODFREQUENCY.monthly,
    minInstallmentNumber: 6,
    maxInstallmentNumber: 360,
  }));

/**
 * Odd ids start at 100 rupees, even ones at 500. The list row, the details and the SIP limits all
 * take the amount from here, so that they agree with each other.
 */
const leastSip = (fund: Fund) => (fund.id % 2 ? 100 : 500);
/**
 * The two ranges overlap. With a least amount of 100, the first covers 100 to 50,000 in hundreds
 * and the second 200 to 1,000,000 in single rupees, so 250 fits only the second, with its own
 * days.
 */
export const sipSlabs = (fund: Fund) => slabs(fund, 1, leastSip(fund));

/** For transfers and withdrawals, the limits don't depend on the amount. */
const payout = (fund: Fund, systematicMethodType: number) => slabs(fund, systematicMethodType, 1000)[0];

/** The limits of all monthly plans. Gold funds allow no transfers and withdrawals. */
export const planTerms = (fund: Fund) => [
  ...sipSlabs(fund),
  ...(assetOf(fund.category.name) === 'Others' ? [] : [payout(fund, 2), payout(fund, 3)]),
];

/** The smallest and the largest amount of a single purchase, in rupees. */
export const PURCHASE_LIMITS = { first: [5000, 10_000_000], additional: [1000, 9_000_000], step: 100 };

/** New funds have no history. Two are on offer, and two will be later. */
const OFFERS = [
  ['Veltra Innovation Fund', 'Equity: Thematic', -5, 9],
  ['Monsoon Rural India Fund', 'Equity: Thematic', -2, 12],
  ['Konark Quality Index Fund', 'Equity: Index', 8, 22],
  ['Indigo Sky Short Duration Fund', 'Debt: Short Duration', 15, 29],
] as const;

/**
 * A date counted from today, where negative offsets lie in the past. It must be declared before
 * the offers, because they call it while the module loads.
 */
const day = (offset: number) => dayText(today() + offset);

/**
 * This runs once at load, so the dates and the upcoming flag stay as they were then for as long as
 * the process runs. The ids count up from 1901 in the order of the list above, so inserting an
 * offer in the middle gives the later ones other ids.
 */
export const offers = OFFERS.map(([name, category, opens, closes], index) => {
  // The template supplies the fields that aren't replaced below, such as the securities and the
  // debt figures. The list of funds therefore needs at least as many entries as there are offers.
  const template = funds[index];
  // The template is spread first so that the fields after it win. The house is found by the start
  // of the fund's name and the category by its exact name; a new offer that matches neither would
  // have them undefined, and building its row would throw. The launch is the closing day, which
  // lies ahead, so the fund's age is negative and the returns over whole years stay undefined.
  const fund: Fund = {
    ...template,
    id: 1901 + index,
    name,
    fullName: `${name} - Regular Plan - Growth`,
    house: fundHouses.find(house => name.startsWith(house.name.replace(' Mutual Fund', '')))!,
    category: instrumentCategories.find(one => one.name === category)!,
    price: 10,
    growth: 0,
    launched: day(closes),
  };
  // An offset of zero counts as open already. With the offsets above, -5 and -2 are open, 8 and 15
  // are upcoming.
  return { fund, opens: day(opens), closes: day(closes), isUpcoming: opens > 0 };
});

/**
 * Compares ids rather than objects, so a copy of an offered fund is recognised too.
 */
export const isOffer = ({ id }: Fund) => offers.some(({ fund }) => fund.id === id);

/**
 * The first match wins, so an id that occurred in two lists would give the fund from the earlier
 * one. An unknown id gives undefined, which callers have to handle.
 */
export const schemeById = (id: number) =>
  [...funds, ...offers.map(({ fund }) => fund), ...seriesFunds, ...longNamedFunds].find(
    fund => fund.id === id,
  );

/** Fields that need a history. New funds don't have them. */
const HISTORY_FIELDS = {
  instrumentPercentageMovementFromPreviousPrice: undefined,
  mutualFundsReturnFor1Month: undefined,
  mutualFundsReturnFor3Month: undefined,
  mutualFundsReturnFor6Month: undefined,
  mutualFundsReturnFor2Year: undefined,
  mutualFundsReturnSinceLaunch: undefined,
  alpha: undefined,
  beta: undefined,
  sharpeRatio: undefined,
  sortinoRatio: undefined,
  standardDeviation: undefined,
  fundRating: undefined,
  corpus: undefined,
  mutualFundsAllotmentDate: undefined,
};

/** Liquid funds pay out each quarter. */
const dividendsOf = (fund: Fund) =>
  shortName(fund) === 'Liquid'
    ? [3, 6, 9, 12].map(months => ({
        recordDate: dayjs().subtract(months, 'month').format('YYYY-MM-DD'),
        percentageRsPerUnit: 1 + months / 8,
      }))
    : [];

/**
 * The part of the category after the colon: 'Debt: Short Duration' becomes 'Short Duration'. A
 * category without a colon and a space gives undefined.
 */
const shortName = ({ category }: Fund) => category.name.split(': ')[1];

/** Exceptions: one fund allows no SIP, one no lump sum. */
const rightsOf = (fund: Fund) => ({
  mutualFundsIsPurchaseAllowed: fund.name !== 'Konark Gold Fund',
  mutualFundsIsSIPAllowed: fund.name !== 'Banyan Liquid Fund',
});

/**
 * The row is also the base of the full details, so a field added here appears there as well,
 * unless the details replace it.
 */
export function schemeRow(fund: Fund): SchemeListItem & Record<string, unknown> {
  // Ordinary funds find nothing here. Their flag for new funds is then false, and the issue dates
  // are undefined, which JSON leaves out.
  const offer = offers.find(one => one.fund.id === fund.id);
  return {
    id: fund.id,
    instrumentId: fund.id,
    instrumentName: fund.name,
    instrumentFullName: fund.fullName,
    serviceProviderId: fund.house.id,
    instrumentServiceProviderId: fund.house.id,
    assetId: ASSETS[assetOf(fund.category.name)],
    assetName: assetOf(fund.category.name),
    instrumentCategoryId: fund.category.id,
    instrumentCategoryName: fund.category.name,
    instrumentCategoryShortName: shortName(fund),
    mutualFundsReinvestmentFlag: 'Z',
    mutualFundsReturnFor1Year: returnOver(fund, 1),
    mutualFundsReturnFor3Year: returnOver(fund, 3),
    mutualFundsReturnFor5Year: returnOver(fund, 5),
    mutualFundsMinSIPAmount: leastSip(fund),
    corpus: sizeOf(fund),
    fundRating: starsOf(fund),
    instrumentRecommendationType: fund.recommendation,
    instrumentIsNfo: Boolean(offer),
    mutualFundsPlanType: fund.name === 'Deccan Small Cap Fund' ? 2 : 1,
    mutualFundsIssueOpenDate: offer?.opens,
    mutualFundsIssueCloseDate: offer?.closes,
    ...rightsOf(fund),
  };
}

/**
 * The age in years with fractions, negative before the launch. The size depends on its square:
 * after six of the twelve years, a fund has (6 / 12) ** 2, a quarter, of its full size.
 */
const ageOf = (fund: Fund) => dayjs().diff(fund.launched, 'year', true);

/** The fund's size in crores. It grows over the first twelve years. */
const sizeOf = (fund: Fund) => Math.round(between(fund, 800, 42_000) * Math.min(ageOf(fund) / 12, 1) ** 2);

/** The yearly costs of a regular plan, in per cent. */
const COSTS = { Equity: [1.2, 2.1], Hybrid: [1.4, 2], Debt: [0.3, 0.9], Others: [0.4, 0.8] } as const;

/** What a unit cost on a fund's first day. */
const firstPrice = (fund: Fund) => (shortName(fund) === 'Liquid' ? 1000 : 10);

/** Undefined if the fund is younger. */
const returnOver = (fund: Fund, years: number) => (ageOf(fund) > years ? growthOver(fund, years) : undefined);

/**
 * Completes the sentence about a fund's objective. The keys are the asset names that also index
 * the costs and the risks, so a new asset needs an entry in each of these tables.
 */
const INVESTS_IN = {
  Equity: 'shares',
  Hybrid: 'shares and bonds',
  Debt: 'bonds and money-market papers',
  Others: 'gold',
};

/**
 * The risk depends on the asset alone, so all funds of one asset share the same label.
 */
const RISK = { Equity: 'Very High', Hybrid: 'High', Debt: 'Low to Moderate', Others: 'Moderately High' };

/**
 * Extends the list row with prices, returns, ratios, holdings by company size, limits and contact
 * data. The order of the spreads matters, because later fields replace earlier ones of the same
 * name.
 */
export function schemeDetails(fund: Fund): FundDetailData & Record<string, unknown> {
  const asset = assetOf(fund.category.name);
  const isEquity = asset === 'Equity';
  // The range for the expense ratio. The salt of 13 keeps that figure from following the fund's
  // size, which uses the same id. For an equity fund with id 1, 7919 * 13 leaves 947 of a
  // thousand, so the ratio is 1.2 + 0.947 * 0.9, about 2.05.
  const [least, most] = COSTS[asset];
  // Adds up the shares of the equity rows whose fourth field is the given size. Null means that
  // the split doesn't apply, as for hybrid funds; zero means an equity fund without such shares.
  const bucketShare = (bucket: string) =>
    isEquity
      ? fund.equity.filter(([, , , size]) => size === bucket).reduce((sum, [, , , , share]) => sum + share, 0)
      : null;
  // The figures are told apart by position alone, and the duration comes before the yield.
  const [averageMaturity, modDuration, yieldToMaturity] = fund.debtFigures;
  // The blank history fields have to be spread last: for offers they overwrite figures that were
  // calculated from the template's data, and for other funds the spread of false adds nothing. The
  // return since launch is a yearly rate: a price that went from 10 to 20 in five years gives 2 **
  // (1 / 5) - 1, about 14.87 per cent.
  return {
    ...schemeRow(fund),
    instrumentTarvexCode: `TVX${fund.id}`,
    instrumentCategorySuitability: { riskProfileIds: isEquity ? [3, 4, 5] : [1, 2, 3, 4, 5] },
    instrumentLastPrice: fund.price,
    instrumentLastPriceDate: dayText(latestDay()),
    instrumentPercentageMovementFromPreviousPrice: latestMove(fund).percentage,
    mutualFundsReturnFor1Month: gainOver(fund, 30),
    mutualFundsReturnFor3Month: gainOver(fund, 91),
    mutualFundsReturnFor6Month: gainOver(fund, 182),
    mutualFundsReturnFor2Year: returnOver(fund, 2),
    mutualFundsReturnSinceLaunch: twoDecimals(
      ((fund.price / firstPrice(fund)) ** (1 / ageOf(fund)) - 1) * 100,
    ),
    ...ratiosOf(fund),
    riskColourName: RISK[asset],
    fundObjective: `${fund.name} invests in ${INVESTS_IN[asset]} for those who can stay invested over a full market cycle. There is no assurance that the objective will be reached.`,
    benchmarkInstrumentName: benchmarkOf(fund)?.name,
    mutualFundsAllotmentDate: fund.launched,
    mutualFundsLockinPeriod: fund.category.id === 23 ? '3 Years' : undefined,
    expenseRatio: between(fund, least, most, 13),
    mutualFundsExitLoad:
      asset === 'Hybrid'
        ? 'Up to 10% of the units may be redeemed within 365 days of allotment without an exit load. For all further units 1% is charged within 365 days; after that there is no exit load.'
        : ['Liquid', 'ELSS'].includes(shortName(fund))
          ? 'No exit load'
          : '1% if redeemed within 365 days',
    giantMarketCapPercentage: isEquity ? 0 : null,
    largeMarketCapPercentage: bucketShare('Large Cap'),
    midMarketCapPercentage: bucketShare('Mid Cap'),
    smallMarketCapPercentage: bucketShare('Small Cap'),
    tinyMarketCapPercentage: isEquity ? 0 : null,
    cashOthersMarketCapPercentage: bucketShare('Others'),
    averageMaturity,
    yieldToMaturity,
    modDuration,
    fundDividendData: dividendsOf(fund),
    fundManagerDetails: fundManagersOf(fund),
    serviceProviderName: fund.house.name,
    email: 'care@funds.example',
    phone: '1800 000 000',
    website: 'https://www.funds.example',
    serviceProviderAddressLine1: '12 Marine Lines',
    city: 'Mumbai',
    pincode: '400020',
    mutualFundsIsRedemptionAllowed: true,
    mutualFundsIsSwitchOutAllowed: true,
    mutualFundsIsSwitchInAllowed: true,
    mutualFundsIsSWPAllowed: true,
    mutualFundsIsSTPAllowed: true,
    mutualFundsMinInvestmentAmount: PURCHASE_LIMITS.first[0],
    mutualFundsMaxInvestmentAmount: PURCHASE_LIMITS.first[1],
    mutualFundsMinAdditionalInvestmentAmount: PURCHASE_LIMITS.additional[0],
    mutualFundsMaxAdditionalInvestmentAmount: PURCHASE_LIMITS.additional[1],
    mutualFundsPurchaseAmountMultiplier: PURCHASE_LIMITS.step,
    mutualFundsMinSIPAmount: leastSip(fund),
    mutualFundsMaxSIPAmount: 1_000_000,
    mutualFundsMinRedemptionAmount: 500,
    mutualFundsMaxRedemptionAmount: 8_000_000,
    mutualFundsRedemptionAmountMultiplier: 1,
    mutualFundsMinRedemptionQuantity: 0.001,
    mutualFundsMaxRedemptionQuantity: 7_000_000,
    mutualFundsRedemptionQuantityMultiplier: 0.001,
    purchaseCutoffTime: '14:00:00',
    mutualFundsSystematicSettings: planTerms(fund),
    ...(isOffer(fund) && HISTORY_FIELDS),
  };
}

/** The daily prices of five years, or since the fund started, the oldest first. */
const pricesOf = (fund: Priced, years = FIVE_YEARS) =>
  priceHistoryOf(fund)
    .slice(0, Math.floor(years * 365) + 1)
    .map((price, daysAgo) => {
      // The history is read with the newest price first, so the index is the number of days back.
      // Five years take 5 * 365 + 1 = 1826 entries, because today counts too.
      const then = today() - daysAgo;
      // While the exchange is closed, the price is from an earlier day.
      const asOnDate = isExchangeOpen(then) ? undefined : dayText(openDayUntil(then));
      // There is one entry for each calendar day, closed days included. The extra date is set only
      // when the exchange was closed on that day.
      return { price, priceDate: dayText(then), asOnDate };
    })
    .reverse();

/**
 * Offers have to be answered first. Their negative age would turn the end of the slice negative,
 * which cuts a few entries off the end and keeps the rest. A fund aged two and a half years gets
 * 912 + 1 entries.
 */
export const priceHistory = (fund: Fund) =>
  isOffer(fund) ? [] : pricesOf(fund, Math.min(ageOf(fund), FIVE_YEARS));

/**
 * The benchmark covers the full five years even if the fund is younger.
 */
export const benchmarkHistory = (fund: Fund) => {
  const benchmark = benchmarkOf(fund);
  // A fund without a benchmark gives undefined here, not an empty list.
  return benchmark && pricesOf(benchmark.fund);
};

/** The securities in a fund, the largest first. */
export const securitiesOf = (fund: Fund) => {
  // Without this, an offer would show the securities that it took over from its template.
  if (isOffer(fund)) return [];
  // The mix holds the percentage of each asset in the fund. An asset that is missing counts as
  // zero, so its rows would get no exposure.
  const { Equity = 0, Debt = 0 } = fund.mix;
  // Each row is paired with the percentage of its asset, because its own share is relative to that
  // part of the fund only.
  const rows = [
    ...fund.equity.map(row => [row, Equity] as const),
    ...fund.debt.map(row => [row, Debt] as const),
  ];
  // Multiplying two percentages and dividing by a hundred gives the percentage of the whole fund.
  // Rounding in between keeps two decimals: a share of 7.35 in an equity part of 65 is 477.75,
  // rounded to 478, so 4.78. The group is a sector for shares and a rating for everything else.
  // The date is the last day of the previous month.
  return rows
    .map(([[childInstrumentName, childAssetName, group, , share], assetPercent]) => ({
      childInstrumentName,
      childAssetName,
      childSectorName: childAssetName === 'Equity' ? group : undefined,
      childRatingName: childAssetName === 'Equity' ? undefined : group.replace('Sovereign', 'SOV'),
      securityExposure: Math.round(share * assetPercent) / 100,
      effectiveDate: dayjs().startOf('month').subtract(1, 'day').format('YYYY-MM-DD'),
    }))
    .sort((a, b) => b.securityExposure - a.securityExposure);
};

/** A fund compared with the weakest and the strongest of its category. */
export function peersOf(fund: Fund) {
  if (isOffer(fund)) return {};
  // The stars decide where the fund stands between its weakest and strongest peer.
  const stars = starsOf(fund);
  // The seed contains the id, so a fund's peers stay the same from call to call.
  const draw = seededRandom(`peers of ${fund.id}`);
  // Places a figure within a range that is as wide as the spread. With four stars, the part below
  // the figure is between 0.6 and 0.8 of it.
  const peer = (figure: number, spread: number) => {
    // Funds with more stars are closer to the strongest.
    const ahead = (stars - draw()) / 5;
    // For a figure of 12, a spread of 10 and 0.7 ahead, the range is 5 to 15. With one to five
    // stars, the figure can't fall outside it.
    return {
      fund: figure,
      min: twoDecimals(figure - spread * ahead),
      max: twoDecimals(figure + spread * (1 - ahead)),
    };
  };
  const { standardDeviation, sharpeRatio, sortinoRatio } = ratiosOf(fund);
  // The more risk a fund takes, the more similar funds differ from each other.
  const spread = 0.5 + standardDeviation;
  // Each peer takes the next number from the generator, so the order of these calls is part of the
  // result: a call added in the middle changes the ranges after it. The five-year call draws only
  // for funds older than that.
  return {
    returnFor6Month: peer(gainOver(fund, 182), spread),
    returnFor1Year: peer(growthOver(fund, 1), spread),
    returnFor2Year: peer(growthOver(fund, 2), spread),
    returnFor3Year: peer(growthOver(fund, 3), spread),
    returnFor5Year: ageOf(fund) > 5 ? peer(growthOver(fund, 5), spread) : undefined,
    standardDeviation: peer(standardDeviation, 0.7 * standardDeviation),
    sharpeRatio: peer(sharpeRatio, 1),
    sortinoRatio: peer(sortinoRatio, 1.2),
    peScore: between(fund, 14, 42, 17),
    pbScore: between(fund, 1.5, 8, 19),
  };
}
