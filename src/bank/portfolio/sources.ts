import { all, brokerType, external, plenvia, xka } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';

/** Where funds are held: bought here, with the bank's investment service, or elsewhere. */
export interface HoldingSource {
  key: string;
  /** Missing for funds bought in this app: their tab shows the app's logo instead. */
  label?: TextKey;
  /** Undefined: both. */
  isHeldAway?: boolean;
  brokerType: string;
  /** The filter for holdings from this source only. */
  filter: object;
}

const heldAway = (broker: string) => ({
  isHeldAway: true,
  brokerType: broker,
  filter: { brokerType: broker, serviceProviderAccountIsHeldAway: true },
});

export const allTab: HoldingSource = {
  key: all,
  label: 'common.all',
  brokerType: brokerType.external,
  filter: {},
};

export const plenviaTab: HoldingSource = {
  key: plenvia,
  isHeldAway: false,
  brokerType: brokerType.external,
  filter: { serviceProviderAccountIsHeldAway: false },
};

export const xkaTab: HoldingSource = {
  key: xka,
  label: 'fund_details.xka_holding',
  ...heldAway(brokerType.xka),
};

export const externalTab: HoldingSource = {
  key: external,
  label: 'dashboard.external',
  ...heldAway(brokerType.external),
};

/** The label of a folio that is held elsewhere. Without a line here, a new source is called "External Holding". */
export const sourceNameOf = (broker?: string): TextKey =>
  broker === brokerType.xka ? 'fund_details.xka_holding' : 'fund_details.external_holding';
