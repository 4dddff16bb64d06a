/*
 * Splits fund holdings into the securities inside them and reports their weights from several
 * angles. Each holding becomes a list of parts with a value, and these parts are then grouped by
 * asset, category, name, sector, size, rating or kind. Weights are relative to the parts that go
 * into a grouping, so those of the equity and debt lists are shares of that asset alone and not of
 * the whole.
 */
import type { SecurityRow, UnderlyingHoldingAnalytics } from '#/bank/portfolio/types';
import type { Asset } from '../data/funds.ts';
import { percentages } from './figures.ts';
import type { Holding } from './holdings.ts';

/** A security in one of the funds, with the value of its share. */
interface Part {
  fund: Holding['fund'];
  asset: Asset;
  name: string;
  kind: string;
  /** The sector of a share, the rating of a bond. */
  group: string;
  /** The size of the company. */
  bucket: string;
  /**
   * The part of the holding's value that is in this security, in the same currency.
   */
  value: number;
}

/** All securities in the funds. */
const partsOf = (holdings: Holding[]): Part[] =>
  holdings.flatMap(({ fund, value }) => {
    // An asset that is missing from the mix counts as 0 per cent.
    const { Equity = 0, Debt = 0, Commodities = 0 } = fund.mix;
    // Both the asset's percentage and the share within its basket are per cent, hence the division
    // by 10,000. A holding of 50,000 with 60 per cent equity and a share of 8 gives 2,400. At 0
    // per cent the basket is skipped, so no rows without value appear.
    const inside = (asset: Asset, percent: number, basket: typeof fund.equity) =>
      (percent ? basket : []).map(([name, kind, group, bucket, share]) => ({
        fund,
        asset,
        name,
        kind,
        group,
        bucket,
        value: (value * percent * share) / 10_000,
      }));
    return [
      ...inside('Equity', Equity, fund.equity),
      ...inside('Debt', Debt, fund.debt),
      ...inside('Commodities', Commodities, [['Physical Gold', 'Gold', 'Commodities', '', 100]]),
    ];
  });

/** Groups the parts by one of their properties, sorted by value. The weights add up to 100. */
function weightsBy<Some extends { value: number }>(parts: Some[], nameOf: (part: Some) => string) {
  // The first part of each group is kept, so that callers can read properties other than the name
  // from it.
  const groups = [...Map.groupBy(parts, nameOf)].map(([name, some]) => ({
    name,
    first: some[0],
    value: some.reduce((total, { value }) => total + value, 0),
  }));
  // Sorting has to come before the weights, which are matched to the groups by index. It also puts
  // the largest group first, and that one takes the rounding difference: three equal values give
  // 33.34, 33.33 and 33.33. If the total is zero, all weights are 0.
  groups.sort((a, b) => b.value - a.value);
  const weights = percentages(groups.map(({ value }) => value));
  return groups.map(({ name, first }, index) => ({ name, first, weight: weights[index] }));
}

/**
 * A security that several funds hold becomes one row with its combined weight. Its kind and sector
 * come from the first part with that name.
 */
const securities = (
  parts: Part[],
  weightField: 'overallExposure' | 'equityExposure' | 'debtExposure',
): SecurityRow[] =>
  weightsBy(parts, ({ name }) => name).map(({ name, first, weight }) => ({
    childInstrumentName: name,
    childAssetClassificationName: first.kind,
    childSectorName: first.group,
    [weightField]: weight,
  }));

/** The average of a key figure of the debt funds, weighted by value. */
function averageOf(parts: Part[], index: number) {
  // The weight of a fund is the value of its parts in the list, not of the whole holding. A figure
  // of 7 on 3,000 and 8 on 1,000 gives 7.25. Without any value the result is undefined, which
  // avoids a division by zero.
  const total = parts.reduce((all, { value }) => all + value, 0);
  const weighted = parts.reduce((all, { fund, value }) => all + fund.debtFigures[index] * value, 0);
  return total ? Math.round((weighted / total) * 100) / 100 : undefined;
}

/** The securities inside some fund holdings. The split by asset also counts deposits as debt. */
export function lookThrough(holdings: Holding[], inDeposits = 0): UnderlyingHoldingAnalytics {
  const parts = partsOf(holdings);
  const equity = parts.filter(({ asset }) => asset === 'Equity');
  const debt = parts.filter(({ asset }) => asset === 'Debt');
  // Deposits have no fund, name or rating, so they only join the split by asset. An amount of 0 is
  // left out there, as it would otherwise add a Debt row with no weight.
  const deposits: Pick<Part, 'asset' | 'value'> = { asset: 'Debt', value: inDeposits };
  return {
    overallMFAssetDistribution: weightsBy(parts, ({ asset }) => asset).map(({ name, weight }) => ({
      analyticsAssetName: name,
      totalWeight: weight,
    })),
    overallMFCategoryDistribution: weightsBy(parts, ({ fund }) => fund.category.name).map(
      ({ name, weight }) => ({
        instrumentCategoryName: name,
        totalWeight: weight,
      }),
    ),
    overallAssetDistributionfromCategory: weightsBy(
      inDeposits ? [...parts, deposits] : parts,
      ({ asset }) => asset,
    ).map(({ name, weight }) => ({ name, weight })),
    overAllAggregateExposure: securities(parts, 'overallExposure'),
    equityAggregateExposure: securities(equity, 'equityExposure'),
    equitySectorDistribution: weightsBy(equity, ({ group }) => group).map(({ name, weight }) => ({
      childSectorName: name,
      totalWeight: weight,
    })),
    equityMarketCapDistribution: weightsBy(equity, ({ bucket }) => bucket).map(({ name, weight }) => ({
      childCapitalBucket: name,
      totalWeight: weight,
    })),
    debtAggregateExposure: securities(debt, 'debtExposure'),
    debtRatingDistribution: weightsBy(debt, ({ group }) => group).map(({ name, weight }) => ({
      childRatingName: name,
      totalWeight: weight,
    })),
    debtInstrumentTypeDistribution: weightsBy(debt, ({ kind }) => kind).map(({ name, weight }) => ({
      childAssetClassificationName: name,
      totalWeight: weight,
    })),
    debtPortfolioStatistics: debt.length
      ? {
          averageMaturity: averageOf(debt, 0),
          modDuration: averageOf(debt, 1),
          yieldToMaturity: averageOf(debt, 2),
        }
      : undefined,
  };
}
