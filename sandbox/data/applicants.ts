import { APPUSERSTATUS, GENDER, KYCSTATUS } from '../codes.ts';
import type { Customer } from '../customers.ts';

type Applicant = Partial<Customer> & Pick<Customer, 'shows' | 'name'>;

export const savings = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: 71 + index,
    accountNumber: `5010000042${String(1180 + 37 * index)}`,
    holdingPattern: index === 1 ? 'Joint' : 'Single',
    branchName: ['Koramangala, Bengaluru', 'Anna Nagar, Chennai', 'Salt Lake, Kolkata'][index % 3],
  }));

/**
 * People with a phone number but no MPIN. Each gets a different answer from the bank during the sign-up. All were born
 * on 14 March 1988.
 */
const APPLICANTS: Applicant[] = [
  { name: 'Asha Menon', shows: 'bank customer with one savings account', savingsAccounts: savings(1) },
  { name: 'Vidya Rathore', shows: 'bank customer with three savings accounts', savingsAccounts: savings(3) },
  { name: 'Leela Thomas', shows: 'bank customer without a savings account', savingsAccounts: [] },
  { name: 'Nisha Joshi', shows: 'new to the bank' },
  { name: 'Rekha Iyer', shows: 'refused: advisory customer', blockedAs: 5 },
  { name: 'Saira Khan', shows: 'refused: investment service account', blockedAs: 6 },
  {
    name: 'Tara Bose',
    shows: 'refused: unknown to the registrars',
    blockedAs: 17,
    remarks: 'MF_RTA_NOT_FOUND',
  },
  { name: 'Uma Patil', shows: 'refused: the bank’s own KYC is due', blockedAs: 27 },
  { name: 'Varsha Reddy', shows: 'refused: PAN not linked with Aadhaar', refusedWith: 1396 },
  { name: 'Waheeda Ansari', shows: 'refused: PAN and Aadhaar can’t be retrieved', refusedWith: 1397 },
  { name: 'Xenia Dsouza', shows: 'refused: PAN not found', refusedWith: 1398 },
  { name: 'Yamini Rao', shows: 'refused with a reason', refusedWith: 1475 },
  { name: 'Zarine Mistry', shows: 'refused: three details missing', refusedWith: 1528 },
  { name: 'Bina Kapoor', shows: 'on the waiting list', refusedWith: 1458 },
  {
    name: 'Chitra Naidu',
    shows: 'bank customer without a signature on record',
    savingsAccounts: savings(1),
    hasSignature: false,
  },
  ...Object.entries(KYCSTATUS)
    .filter(([status]) => status !== 'done')
    .map(([status, kycStatus], index) => ({
      name: `${['Devika', 'Esha', 'Geeta', 'Hema', 'Ila', 'Jaya', 'Kamala', 'Lata'][index]} Shetty`,
      shows: `bank customer; the sign-up ends with the KYC status “${status}”`,
      savingsAccounts: savings(1),
      kycStatus,
    })),
];

export const applicants = (): Customer[] =>
  structuredClone(APPLICANTS).map((applicant, index) => ({
    key: `SIGNUP-${index + 1}`,
    id: 301 + index,
    phone: `90000003${String(index + 1).padStart(2, '0')}`,
    email: `${applicant.name.split(' ')[0].toLowerCase()}@example.com`,
    gender: GENDER.female,
    status: APPUSERSTATUS.registrationInitiated,
    kycStatus: KYCSTATUS.done,
    pan: `SGNPU${1000 + index}K`,
    birthDate: '1988-03-14',
    isNomineeUpdated: true,
    hasMpin: false,
    ...applicant,
  }));

/** A person whom the bank doesn't know. */
export const newCustomer = (id: number, phone: string): Customer => ({
  key: `GUEST-${id}`,
  shows: 'just signed up',
  id,
  name: 'Plenvia Guest',
  phone,
  email: `guest${id}@example.com`,
  gender: GENDER.male,
  status: APPUSERSTATUS.registrationInitiated,
  kycStatus: KYCSTATUS.pending,
  pan: '',
  birthDate: '',
  isNomineeUpdated: true,
  hasMpin: false,
});
