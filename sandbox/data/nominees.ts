/*
 * Lists the nominees that some customers start with. Shared fragments are spread into each entry
 * and later keys win, so an entry states just what differs from them. Birth dates are worked out
 * once, when the module loads. Spreading is shallow: entries built on the same fragment hold the
 * same address object, and changing it in one place would change it in the others.
 */
import dayjs from 'dayjs';
import type { InvestorNominee } from '#/bank/nominees/types';

/**
 * The extra 40 days put the last birthday safely in the past, so the age is exact on the day of
 * loading: bornYearsAgo(9) gives a child of 9 years and 40 days.
 */
const bornYearsAgo = (years: number) =>
  dayjs().subtract(years, 'year').subtract(40, 'day').format('YYYY-MM-DD');

const home = {
  addressLine1: '14, 3rd Cross, Wilson Garden',
  addressLine2: 'Near the post office',
  addressLine3: 'Wilson Garden',
  city: 'Bengaluru',
  pincode: '560027',
  stateId: 16,
};

/** Everything that a fund house requires. */
const complete = {
  dateOfBirth: bornYearsAgo(34),
  investorTypeId: 1,
  isIndianResident: true,
  nomineeIdType: 3,
  nomineeAddress: { ...home, contactNumber: '9812345670' },
  isMfNominee: true,
  isNomineeUpdated: true,
  isSyncedViaBank: false,
};

/**
 * The two undefined values are needed: they overwrite the adult's values that come in with the
 * spread of complete. Without them a child would keep nomineeIdType 3 and isIndianResident true.
 */
const minor = {
  ...complete,
  dateOfBirth: bornYearsAgo(9),
  investorTypeId: 2,
  isIndianResident: undefined,
  nomineeIdType: undefined,
  guardianName: 'Sunita Rao',
  guardianRelationship: 2,
  guardianPanCardNumber: 'GRDPR4321M',
  guardianAddress: home,
};

const spouse = { relationshipId: 1, relationshipName: 'Spouse' };
const mother = { relationshipId: 3, relationshipName: 'Mother' };
const son = { relationshipId: 4, relationshipName: 'Son' };
const sister = { relationshipId: 7, relationshipName: 'Sister' };

/**
 * Seeds carry no ids, so whoever stores them has to assign nomineeId and nomineeAppUserId.
 */
type Seed = Omit<InvestorNominee, 'nomineeId' | 'nomineeAppUserId'>;

/** The initial nominees, by the customer's key. */
export const seededNominees: Record<string, Seed[]> = {
  FULL: [
    {
      ...complete,
      ...spouse,
      name: 'Karthik Raghunathan',
      percentage: 100,
      nomineeIdNumber: 'KRTPR2211K',
      isNomineeUpdated: false,
      isSelected: true,
    },
    {
      ...mother,
      name: 'Deepa Raghunathan',
      dateOfBirth: bornYearsAgo(61),
      investorTypeId: 1,
      isMfNominee: false,
    },
  ],
  NOMINEES: [
    {
      ...complete,
      ...spouse,
      name: 'Rahul Rao',
      percentage: 50,
      email: 'rahul@example.com',
      nomineeIdNumber: 'RHLPR1111A',
      isSyncedViaBank: true,
    },
    {
      ...complete,
      ...mother,
      name: 'Savitri Rao',
      dateOfBirth: bornYearsAgo(63),
      percentage: 40,
      email: 'savitri@example.com',
      nomineeIdNumber: 'SVTPR2222B',
    },
    { ...minor, ...son, name: 'Advik Rao', percentage: 10, email: 'sunita@example.com' },
    {
      ...complete,
      ...sister,
      name: 'Padmavathi Lakshminarayanan Venkateswaran',
      percentage: 25,
      email: 'padma@example.com',
      nomineeIdNumber: 'PDMPV3333C',
    },
  ],
  'NO-EMAIL': [
    {
      ...complete,
      ...spouse,
      name: 'Joseph Mathew',
      percentage: 100,
      email: 'joseph@example.com',
      nomineeIdNumber: 'JSPPM4444D',
    },
  ],
  'STAGE-11': [
    {
      ...complete,
      ...sister,
      name: 'Jasleen Kaur Ahluwalia',
      percentage: 100,
      email: 'jasleen@example.com',
      nomineeIdNumber: 'JSLPA5555E',
      isSelected: true,
    },
  ],
};
