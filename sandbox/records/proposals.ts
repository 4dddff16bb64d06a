import type { BasketInstrument, ModelPortfolioBasket } from '#/features/goals/basket/proposal';
import { type Asset, type Fund, fundByName, PROPOSED } from '../data/funds.ts';
import { type Holding, holdingsOf } from './holdings.ts';
import type { Order } from './orders.ts';
import { sipSlabs } from './schemes.ts';

/** For each risk profile, the expected yearly return, and the share of equity. */
const PROFILES: Record<number, { growth: number; equity: number }> = {
  1: { growth: 1.06, equity: 0.2 },
  2: { growth: 1.075, equity: 0.35 },
  3: { growth: 1.09, equity: 0.5 },
  4: { growth: 1.105, equity: 0.65 },
  5: { growth: 1.12, equity: 0.8 },
};

const GOLD = 0.1;

const profileOf = (id: number) => PROFILES[id] ?? PROFILES[3];

/** How the money is spread for a risk profile. The shares add up to 1. */
export function modelOf(profileId: number): Record<Asset, number> {
  const { equity } = profileOf(profileId);
  return { Equity: equity, Debt: 1 - equity - GOLD, Commodities: GOLD };
}

/** The amounts that reach a target after some months. Instalments are paid at the start of each month. */
export function neededFor(profileId: number, months: number, target: number) {
  const monthly = profileOf(profileId).growth ** (1 / 12);
  const ofLumpsum = monthly ** months;
  const ofSips = months > 0 ? ((ofLumpsum - 1) / (monthly - 1)) * monthly : 1;
  return {
    monthlySIPNeeded: Math.ceil(target / ofSips),
    lumpsumNeeded: Math.ceil(target / ofLumpsum),
    fvSIP1k: Math.round(1000 * ofSips),
    fvLumpsum10k: Math.round(10_000 * ofLumpsum),
  };
}

const BASKETS = PROPOSED.map(names => names.map(fundByName));

/** The fund to buy if a goal has too little of a kind of asset. */
export function fundFor(asset: Asset): Fund {
  const [equity, , debt, gold] = BASKETS[0];
  return { Equity: equity, Debt: debt, Commodities: gold }[asset];
}

const HAS_NO_CUT_OFF = fundByName('Harbour Gold');

const INVESTMENT_TYPE_IDS = { sip: 1, lumpsum: 2 } as const;
type Kind = keyof typeof INVESTMENT_TYPE_IDS;

/** The customer's folios with a fund's house, without those that are held elsewhere. */
const foliosFor = (fund: Fund, held: Holding[]) =>
  held
    .filter(({ fund: other, folio }) => other.house.id === fund.house.id && !folio.brokerType)
    .map(({ fund: other, folio }) => ({
      existingInvestment: other.id === fund.id ? 1 : 0,
      serviceProviderAccountId: folio.id,
      folioNumber: folio.number,
    }));

const proposed = (
  fund: Fund,
  weight: number,
  basketId: number,
  kind: Kind,
  held: Holding[],
): BasketInstrument => ({
  instrumentId: fund.id,
  name: fund.name,
  fullName: fund.fullName,
  basketId,
  weight,
  investmentTypeId: INVESTMENT_TYPE_IDS[kind],
  amcId: fund.house.id,
  minInvestmentAmount: 5000,
  maxInvestmentAmount: 10_000_000,
  purchaseAmountMultiplier: 100,
  purchaseCutoffTime: fund === HAS_NO_CUT_OFF ? undefined : '14:00:00',
  instrumentRecommendationType: fund.recommendation,
  systematicMethodSettings: sipSlabs(fund),
  serviceProviderList: foliosFor(fund, held),
});

/** The proposed baskets for a risk profile. The same request always gets the same answer, until the holdings change. */
export function proposalFor(profileId: number, amounts: Record<Kind, number>, orders: Order[]) {
  const { equity } = profileOf(profileId);
  const weights = [equity * 0.6, equity * 0.4, 1 - equity - GOLD, GOLD].map(
    weight => Math.round(weight * 1000) / 1000,
  );
  const held = holdingsOf(orders);
  const assets = [
    { name: 'Equity', weight: equity },
    { name: 'Debt', weight: weights[2] },
    { name: 'Gold', weight: GOLD },
  ];
  const ifInvested = <T>(kind: Kind, rows: T[]) => (amounts[kind] > 0 ? rows : []);
  return BASKETS.map((funds, basketIndex): ModelPortfolioBasket => {
    const rows = (kind: Kind) =>
      ifInvested(
        kind,
        funds.map((fund, index) => proposed(fund, weights[index], basketIndex + 1, kind, held)),
      );
    return {
      model: { sip: { instruments: rows('sip') }, lumpsum: { instruments: rows('lumpsum') } },
      assetDatafromCategory: { sip: ifInvested('sip', assets), lumpsum: ifInvested('lumpsum', assets) },
    };
  });
}
