/*
 * Turns a small table of fund managers into the details that are shown with a fund. Managers and
 * funds aren't linked by ids: a manager belongs to a fund if the house's name starts with theirs
 * and the fund's mix has their asset class. The same matching runs twice, once for the fund itself
 * and then over all of `funds`, to find what else each manager handles. That second pass compares
 * rows by identity, so the matching has to hand out the objects of the table and not copies.
 */
import { type Fund, funds } from './funds.ts';

interface Manager {
  /**
   * Has to be the beginning of the name of a fund house, with the same capitals. It also appears
   * as it stands in the text about the manager's experience.
   */
  house: string;
  /** The part of the house's funds that they manage. */
  assetClass: 'Equity' | 'Debt';
  name: string;
  education: string;
  /**
   * Written as YYYY-MM-DD. The dates are compared as text and the year is cut out as the first
   * four characters, so another format would break both.
   */
  joined: string;
  /**
   * A phrase without a full stop, because the sentence goes on with the house and the year of
   * joining.
   */
  experience: string;
}

const manager = (
  house: string,
  assetClass: Manager['assetClass'],
  name: string,
  education: string,
  joined: string,
  experience: string,
): Manager => ({ house, assetClass, name, education, joined, experience });

/**
 * The order of rows counts within a house: its first row is the one that stands in when no asset
 * class fits.
 */
const MANAGERS = [
  manager(
    'Northstar',
    'Equity',
    'Raghav Subramanian',
    'B.Com, Chartered Accountant',
    '2017-04-03',
    '12 years in equity research',
  ),
  manager('Aravalli', 'Equity', 'Devika Rathore', 'MBA (Finance)', '2019-08-19', '9 years with an insurer'),
  manager('Banyan', 'Equity', 'Joseph Kurian', 'B.Tech, MBA', '2014-01-06', '7 years in equity research'),
  manager(
    'Banyan',
    'Debt',
    'Meenakshi Iyer',
    'MBA (Finance), CFA',
    '2018-09-17',
    '11 years in credit and money markets',
  ),
  manager(
    'Coromandel',
    'Equity',
    'Prakash Venkataraman',
    'M.Sc. (Economics), CFA',
    '2012-06-11',
    '8 years with a pension fund',
  ),
  manager(
    'Coromandel',
    'Debt',
    'Shalini Prabhu',
    'Chartered Accountant',
    '2020-02-03',
    '10 years at a rating agency',
  ),
  manager('Deccan', 'Equity', 'Imtiaz Ahmed', 'B.Com, CFA', '2016-10-24', '9 years in equity research'),
  manager('Deccan', 'Debt', 'Aparna Kulkarni', 'M.Com, FRM', '2015-05-18', '6 years in a bank’s treasury'),
  manager(
    'Everest Peak',
    'Equity',
    'Tenzin Lhamo',
    'MBA (Finance)',
    '2022-07-04',
    '13 years in small companies',
  ),
  manager(
    'Everest Peak',
    'Debt',
    'Rustom Daruwala',
    'B.Com, Chartered Accountant',
    '2011-03-14',
    '15 years in government securities',
  ),
  manager(
    'Godavari',
    'Equity',
    'Sirisha Chowdary',
    'B.Tech, MBA',
    '2021-02-15',
    '8 years in equity research',
  ),
  manager(
    'Godavari',
    'Debt',
    'Anirban Ghosh',
    'M.Sc. (Statistics)',
    '2013-11-25',
    '10 years at a primary dealer',
  ),
  manager('Harbour', 'Debt', 'Nisha Pereira', 'MBA (Finance), CFA', '2016-08-01', '9 years in money markets'),
  manager(
    'Indigo Sky',
    'Equity',
    'Karan Malhotra',
    'B.E., MBA',
    '2018-01-15',
    '10 years in mid-sized companies',
  ),
  manager('Konark', 'Equity', 'Sudeshna Mohanty', 'M.A. (Economics)', '2018-08-20', '7 years in commodities'),
  manager(
    'Monsoon',
    'Equity',
    'Gautam Bhatt',
    'Chartered Accountant, CFA',
    '2023-02-06',
    '14 years with a family office',
  ),
  manager(
    'Monsoon',
    'Debt',
    'Lakshmi Narayanan',
    'MBA (Finance)',
    '2023-02-06',
    '9 years in a bank’s treasury',
  ),
];

/** The managers of a fund: those of its house for its kind of securities, or any of them if there is none. */
function managersOf({ house, mix }: Fund) {
  const managersOfHouse = MANAGERS.filter(one => house.name.startsWith(one.house));
  // A share that is missing or 0 drops the manager. A mix of 65 equity and 35 debt keeps both
  // managers of a house, while a mix of commodities alone keeps none.
  const suitable = managersOfHouse.filter(({ assetClass }) => mix[assetClass]);
  return suitable.length ? suitable : managersOfHouse.slice(0, 1);
}

/**
 * Nobody can have managed a fund before it was launched. With a joining date of 2016-08-01, a fund
 * launched on 2019-02-11 gives 2019-02-11, and one launched in 2013 gives 2016-08-01.
 */
const laterDate = (one: string, other: string) => (one > other ? one : other);

/** The managers in the app's format, with their other funds. */
export const fundManagersOf = (fund: Fund) =>
  managersOf(fund).map(one => ({
    fundManagerName: one.name,
    fundManagerSince: laterDate(one.joined, fund.launched),
    fundManagerEducation: one.education,
    fundManagerExperience: `${one.experience}, before joining ${one.house} in ${one.joined.slice(0, 4)}.`,
    fundHandlingDetails: funds
      .filter(other => other.id !== fund.id && managersOf(other).includes(one))
      .map(other => ({ instrumentName: other.fullName, dateFrom: laterDate(one.joined, other.launched) })),
  }));
