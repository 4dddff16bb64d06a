import type { TFunction } from 'i18next';
import { testIds } from '#/components/global/testIds';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { currencyFormatterWithRupee, customCurrencyFormatter } from '#/core/money/money';
import { schemeName } from '../schemes/search';
import type { Order } from './order';

export interface Fact {
  label: string;
  value: string;
  labelTestId?: string;
  valueTestId?: string;
}

interface Facts {
  /** The schemes, one on each line. */
  schemes: Fact[];
  details: Fact[];
  total: Fact;
}

const stp = testIds.stpFlow.stpFlowLandingScreen.reviewStpScreen;
const swp = testIds.swpFlow.swpFlowLandingScreen.reviewSwpScreen;

/** The order's details, in the words of its review. */
export function factsOf(order: Order, t: TFunction): Facts {
  switch (order.kind) {
    case 'sell':
      return {
        schemes: [
          { label: t('sell.sell_from'), value: order.fromInsDetails || schemeName(order.fromInstrument) },
        ],
        details: [
          { label: t('sell.folio'), value: order.folio || '0' },
          { label: t('common.sell_type'), value: shareOf(order, t) },
          { label: t('sell.sell_by'), value: order.activeBtnIndex ? t('sell.units') : t('sell.amount') },
        ],
        total: amountFact(order, t('sell.total_sell_amount'), t),
      };
    case 'switch':
      return {
        schemes: [
          { label: t('switch.switch_from'), value: schemeName(order.fromInstrument) },
          { label: t('switch.switch_to'), value: schemeName(order.toInstrument) },
        ],
        details: [
          { label: t('stp.folio'), value: order.fromInstrument.serviceProviderAccountNumber ?? '' },
          { label: t('stp.switch_by'), value: order.activeBtnIndex ? t('sell.units') : t('sell.amount') },
          { label: t('switch.switch_type'), value: shareOf(order, t) },
        ],
        total: amountFact(order, t('switch.total_switch_amount'), t),
      };
    case 'stp': {
      const [from, to] = [schemeName(order.fromInstrument), schemeName(order.toInstrument)];
      return {
        schemes: [
          { label: t('stp.stp_from'), value: from, valueTestId: `${from}${stp.review_stp}0` },
          { label: t('stp.stp_to'), value: to, valueTestId: `${to}${stp.review_stp}1` },
        ],
        details: [
          {
            label: t('common.folio'),
            value: order.folio,
            labelTestId: stp.review_stp_label3,
            valueTestId: stp.review_stp_label4,
          },
          {
            label: t('stp.stp_date'),
            value: everyMonth(order.stpDay),
            labelTestId: stp.review_stp_label5,
            valueTestId: stp.review_stp_label6,
          },
          {
            label: t('stp.stp_end_date'),
            value: dateOf(order.endDate),
            labelTestId: stp.review_stp_label7,
            valueTestId: stp.review_stp_label8,
          },
        ],
        total: {
          label: t('stp.stp_amount'),
          value: customCurrencyFormatter(Number(order.amount)),
          labelTestId: stp.review_stp_label9,
          valueTestId: stp.review_stp_label10,
        },
      };
    }
    case 'swp': {
      const from = schemeName(order.fromInstrument);
      return {
        schemes: [{ label: t('swp.swp_from'), value: from, valueTestId: `${from}reviewSwp0` }],
        details: [
          {
            label: t('common.folio'),
            value: order.folio,
            labelTestId: swp.review_swp_label3,
            valueTestId: swp.review_swp_label4,
          },
          {
            // These two are English in every language.
            label: 'SWP Date',
            value: everyMonth(order.stpDay),
            labelTestId: swp.review_swp_label5,
            valueTestId: swp.review_swp_label6,
          },
          {
            label: 'SWP End Date',
            value: dateOf(order.endDate),
            labelTestId: swp.review_swp_label7,
            valueTestId: swp.review_swp_label8,
          },
        ],
        total: {
          label: t('swp.swp_amount'),
          value: customCurrencyFormatter(Number(order.amount)),
          labelTestId: swp.review_swp_label9,
          valueTestId: swp.review_swp_label10,
        },
      };
    }
  }
}

type OnceOrder = Extract<Order, { kind: 'sell' | 'switch' }>;

const shareOf = ({ isAllUnitsChecked }: OnceOrder, t: TFunction) =>
  isAllUnitsChecked ? t('common.full') : t('common.partial');

const amountFact = ({ activeBtnIndex, unit, amount }: OnceOrder, label: string, t: TFunction): Fact =>
  activeBtnIndex
    ? { label: t('sell.units'), value: unit ? String(Number(unit)) : t('common.all') }
    : { label, value: amount ? currencyFormatterWithRupee(Number(amount), 2) : t('common.all') };

const everyMonth = (day: string) => `${day} of every month`;
const dateOf = (date: string) => formatDateWithCustomFormat(date, dateFormats.DDMMMYYYY_DASH);
