import type { TimeRange } from '../format/months';
import type { HoldingKind } from '../settings/constants';
import { getLinkRefNumberList } from './rules';
import type { Banks, LinkedAccount, LinkRefFilterOption, SectorOption } from './types';

const HOLDING_KINDS: HoldingKind[] = ['EQUITIES', 'ETF'];

/** A demat account in a filter. Its funds may have several links. */
interface DematOption extends LinkRefFilterOption {
  links: string[];
}

function optionsOf(accounts: LinkedAccount[], kind: HoldingKind, banks: Banks) {
  const byAccount = new Map<string, DematOption>();
  for (const option of getLinkRefNumberList(accounts, [kind], banks)[kind]) {
    const name = `${option.fipId} ${option.key}`;
    const existing = byAccount.get(name) ?? { ...option, links: [] };
    byAccount.set(name, { ...existing, links: [...existing.links, option.linkRefNo] });
  }
  return [...byAccount.values()];
}

/** The customer's filter for what their demat accounts hold. The default is the first kind in all accounts. */
export interface DematChoice {
  kind?: HoldingKind;
  linkRefNo?: string;
  /** The sector of a list of holdings. Left out: all sectors. */
  sector?: SectorOption;
  /** The period of a list of transactions. */
  range?: TimeRange;
}

/** The filter options for a list of these accounts, and what the list shows for the customer's choice. */
export function dematFilter(accounts: LinkedAccount[], { kind, linkRefNo }: DematChoice, banks: Banks) {
  const lists = {
    EQUITIES: optionsOf(accounts, 'EQUITIES', banks),
    ETF: optionsOf(accounts, 'ETF', banks),
  };
  const kinds = HOLDING_KINDS.filter(one => lists[one].length > 0);
  const shownKind = kinds.find(one => one === kind) ?? kinds[0];
  const options = lists[shownKind ?? 'EQUITIES'];
  const chosen = options.find(({ links }) => links.some(link => link === linkRefNo));
  const shown = chosen ? [chosen] : options;
  return { kinds, kind: shownKind, options, chosen, shown, links: shown.flatMap(({ links }) => links) };
}
