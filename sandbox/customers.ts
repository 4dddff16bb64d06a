import dayjs from 'dayjs';
import { APPUSERSTATUS, GENDER, KYCSTATUS } from './codes.ts';
import { applicants, savings } from './data/applicants.ts';

/** A seeded customer, and what they are there to show. */
export interface Customer {
  key: string;
  shows: string;
  id: number;
  name: string;
  phone: string;
  email: string;
  gender: number;
  status: number;
  kycStatus: number;
  /** The customer has been told that their KYC is done. */
  isKYCDone?: boolean;
  pan: string;
  /** YYYY-MM-DD */
  birthDate: string;
  /** The investment account, absent until it is opened. */
  accountId?: number;
  riskProfileId?: number;
  isNomineeUpdated: boolean;
  /**
   * Where the codes for orders are sent, if that isn't a single phone number: the two registrars have different numbers
   * on record, or none.
   */
  codes?: 'two numbers' | 'no number';

  /** False until they have set one. */
  hasMpin?: boolean;
  /** Replaces the MPIN that all seeded customers have. */
  mpin?: string;
  /** Undefined for people without a savings account, who are new to the bank. */
  savingsAccounts?: SavingsAccount[];
  hasSignature?: boolean;
  /** The status for which the bank refuses this person, and the reason. */
  blockedAs?: number;
  remarks?: string;
  /** The `systemcode` with which the bank refuses them. */
  refusedWith?: number;
}

interface SavingsAccount {
  id: number;
  accountNumber: string;
  holdingPattern: string;
  branchName: string;
  isDefault?: boolean;
}

/** In a leap year, so that every day exists. */
const bornToday = () => dayjs().format('[1988]-MM-DD');

const registered = {
  gender: GENDER.male,
  status: APPUSERSTATUS.userRegistered,
  kycStatus: KYCSTATUS.done,
  isKYCDone: true,
  birthDate: '1988-03-14',
  isNomineeUpdated: true,
};

/** All customers in the bank's initial state. */
export function seededCustomers(): Customer[] {
  return [
    {
      ...registered,
      key: 'FULL',
      shows: 'holds everything: funds, deposits, demat, goals in every state, plans, family, pending orders',
      id: 101,
      name: 'Ananya Raghunathan',
      phone: '9000000001',
      email: 'ananya@example.com',
      gender: GENDER.female,
      pan: 'ABCPR1234F',
      accountId: 5001,
      riskProfileId: 3,
      isNomineeUpdated: false,
    },
    {
      ...registered,
      key: 'EMPTY',
      shows: 'just registered: money in the bank, but no investments',
      id: 102,
      name: 'Rohan Mehta',
      phone: '9000000002',
      email: 'rohan@example.com',
      isKYCDone: false,
      pan: 'ABCPM2345G',
      accountId: 5002,
    },
    {
      ...registered,
      key: 'NTB',
      shows: 'new to the bank',
      id: 103,
      name: 'Kavya Nair',
      phone: '9000000003',
      email: 'kavya@example.com',
      gender: GENDER.female,
      status: APPUSERSTATUS.NTBUser,
      kycStatus: KYCSTATUS.pending,
      pan: 'ABCPN3456H',
    },
    ...onboardingCustomers(),
    {
      ...registered,
      key: 'NOMINEES',
      shows: 'opening an account: four nominees to choose from',
      id: 250,
      name: 'Sunita Rao',
      phone: '9000000250',
      email: 'sunita@example.com',
      gender: GENDER.female,
      status: APPUSERSTATUS.nomineeStep,
      pan: 'SNTPR5250A',
      accountId: 5250,
      savingsAccounts: savings(1),
    },
    {
      ...registered,
      key: 'NO-EMAIL',
      shows: 'opening an account: one nominee, and no e-mail address for codes',
      id: 251,
      name: 'Anjali Mathew',
      phone: '9000000251',
      email: '',
      gender: GENDER.female,
      status: APPUSERSTATUS.nomineeStep,
      pan: 'NJLPM5251B',
      accountId: 5251,
      savingsAccounts: savings(1),
    },
    ...applicants(),
    {
      ...registered,
      key: 'KYC',
      shows: 'KYC only registered, bank balance can’t be loaded, two family requests',
      id: 105,
      name: 'Imran Sheikh',
      phone: '9000000005',
      email: 'imran@example.com',
      kycStatus: KYCSTATUS.registered,
      pan: 'ABCPS4567J',
      accountId: 5005,
    },
    ...buyers(),
    {
      ...registered,
      key: 'ADVISORY',
      shows: 'advisory customer, who can’t place orders',
      id: 106,
      name: 'Meera Krishnamurthy',
      phone: '9000000006',
      email: 'meera@example.com',
      gender: GENDER.female,
      status: APPUSERSTATUS.advisoryUser,
      pan: 'ABCPK5678K',
      accountId: 5006,
    },
    {
      ...registered,
      key: 'BIRTHDAY',
      shows: 'birthday today; orders of several funds may need OTPs from two numbers',
      codes: 'two numbers',
      id: 107,
      name: 'Arjun Banerjee',
      phone: '9000000007',
      email: 'arjun@example.com',
      birthDate: bornToday(),
      pan: 'ABCPB6789L',
      accountId: 5007,
      riskProfileId: 2,
    },
    {
      ...registered,
      key: 'SELLER',
      shows: 'a folio partly in a goal, locked-in units, pending sales, a gold fund without STP and SWP',
      id: 120,
      name: 'Harpreet Kaur Gill',
      phone: '9000000120',
      email: 'harpreet@example.com',
      gender: GENDER.female,
      pan: 'ABCPG9120N',
      accountId: 5120,
    },
    {
      ...registered,
      key: 'REBALANCE',
      shows: 'goals that deviate or fall short, at every stage of rebalancing; holdings too small to split',
      id: 121,
      name: 'Nandini Iyer',
      phone: '9000000121',
      email: 'nandini@example.com',
      gender: GENDER.female,
      pan: 'ABCPI9121P',
      accountId: 5121,
      riskProfileId: 3,
    },
    {
      ...registered,
      key: 'BIG',
      shows: '200 goals and funds, amounts of ten digits, long names',
      id: 108,
      name: 'Venkatanarasimharajuvaripeta Subrahmanyeshwari',
      phone: '9000000008',
      email: 'venkata@example.com',
      gender: GENDER.female,
      pan: 'ABCPV7890M',
      accountId: 5008,
      riskProfileId: 5,
    },
    {
      ...registered,
      key: 'DEPOSITS',
      shows: '65 deposits; breaking each of the first six has another outcome; ₹5,000 in the bank',
      id: 109,
      name: 'Harish Chandran',
      phone: '9000000009',
      email: 'harish@example.com',
      pan: 'ABCPC8901N',
      accountId: 5009,
    },
  ];
}

/** Customers who can pay for orders. Their KYC has different statuses, and one gets codes only by e-mail. */
function buyers(): Customer[] {
  const buyers: [key: string, name: string, shows: string, more: Partial<Customer>][] = [
    ['KYC-OLD', 'Lionel Fernandes', 'advised to renew their KYC', { kycStatus: KYCSTATUS.registered }],
    ['KYC-RENEWED', 'Harsh Vardhan', 'the new KYC is on its way', { kycStatus: KYCSTATUS.modified }],
    ['KYC-WAITS', 'Zahir Siddiqui', 'the KYC is being checked', { kycStatus: KYCSTATUS.inProgress }],
    ['KYC-FAILED', 'Manoj Tiwari', 'the KYC has failed', { kycStatus: KYCSTATUS.failed }],
    ['NO-MOBILE', 'Bhavesh Joshi', '₹5,000 in the bank, codes only by e-mail', { codes: 'no number' }],
  ];
  return buyers.map(([key, name, shows, more], index) => ({
    ...registered,
    ...more,
    key,
    shows: `ordering funds: ${shows}`,
    id: 130 + index,
    name,
    phone: `9000000${130 + index}`,
    email: `${name.split(' ')[0].toLowerCase()}@example.com`,
    pan: `BUYPX${2000 + index}Q`,
    accountId: 5130 + index,
    riskProfileId: 3,
  }));
}

/** One customer for each step of opening an account: STAGE-3 has status 3, and so on. */
function onboardingCustomers(): Customer[] {
  const stages: [name: string, status: number, shows: string][] = [
    ['Dinesh Pillai', APPUSERSTATUS.registrationInitiated, 'date of birth or PAN next'],
    ['Sanjay Kulkarni', APPUSERSTATUS.KERVOVerified, 'identity verified, MPIN next'],
    ['Farhan Qureshi', APPUSERSTATUS.mpinSet, 'MPIN set, choice of account next'],
    ['Nikhil Deshpande', APPUSERSTATUS.bankAccountIsReady, 'bank account linked, professional details next'],
    ['Pankaj Sethi', APPUSERSTATUS.FATCAReady, 'declaration next'],
    ['Gurpreet Singh Ahluwalia', APPUSERSTATUS.nomineeCompleted, 'nominee chosen, review next'],
    ['Lakshman Subramaniam', APPUSERSTATUS.investmentAccountReady, 'account ready, success page next'],
    ['Tarun Ghosh', APPUSERSTATUS.nomineeStep, 'nominee next'],
  ];
  return stages.map(([name, status, shows]) => ({
    ...registered,
    key: `STAGE-${status}`,
    shows: `opening an account: ${shows}`,
    id: 200 + status,
    name,
    phone: `90000002${String(status).padStart(2, '0')}`,
    email: `${name.split(' ')[0].toLowerCase()}@example.com`,
    status,
    pan: `STGPX${1000 + status}Z`,
    accountId: status >= APPUSERSTATUS.KERVOVerified ? 5200 + status : undefined,
    hasMpin: status !== APPUSERSTATUS.KERVOVerified,
    savingsAccounts: savings(2),
  }));
}
