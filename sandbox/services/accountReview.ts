import { Hono } from 'hono';
import { owner } from '../bank.ts';
import { GENDER } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { occupations, wealthSources } from '../data/formOptions.ts';
import { persons } from '../data/persons.ts';
import { countries } from '../data/places.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { openingOf } from './accountOpening.ts';
import { chosenNominees } from './nominees.ts';

const nameIn = (list: { id: number; name: string }[], id?: number) =>
  list.find(entry => entry.id === Number(id))?.name;

/** The savings account chosen for the investments. */
function bankAccountOf({ id, savingsAccounts = [] }: Customer) {
  const account = savingsAccounts.find(({ isDefault }) => isDefault) ?? savingsAccounts[0];
  if (account) return { ...account, accountType: account.holdingPattern, ifscCode: 'VLTR0000042' };
  const { bankAccountNo } = portfolioOf(id).account;
  return (
    bankAccountNo && {
      accountNumber: bankAccountNo,
      accountType: 'Single',
      ifscCode: 'VLTR0000042',
      branchName: 'Koramangala, Bengaluru',
    }
  );
}

/** All that the bank has written down about a customer. */
export const accountReview = new Hono().get('/:userId/reviewUserDetails', c => {
  const customer = owner(c, 'userId');
  const { professional, declaration = {} } = openingOf(customer);
  const { address, work, ...person } = persons[customer.key] ?? {};
  const account = bankAccountOf(customer);
  return c.json({
    userBankAccountsDetails: { data: account ? [account] : [] },
    userPersonalDetails: {
      data: {
        PAN: customer.pan,
        name: customer.name,
        dateOfBirth: customer.birthDate,
        genderLabel: customer.gender === GENDER.female ? 'FEMALE' : 'MALE',
        contactNumber: customer.phone,
        email: customer.email,
        ...person,
      },
      metaData: {
        accountOpening: {
          maritalStatus: professional?.maritalStatus === 1 ? 'Married' : 'Single',
          spouseName: professional?.spouseName,
          birthCity: professional?.birthCity,
          fatherName: professional?.fatherName,
        },
      },
    },
    userProfessionalDetails: {
      data: {
        country: nameIn(countries, professional?.country),
        occupation: nameIn(occupations, professional?.occupation),
        sourceOfFunds: nameIn(wealthSources, professional?.sourceOfFunds),
        addressType: professional?.addressType,
        countryOfTaxResidency: 'India',
        politicalExposure: declaration.politicalExposure ?? 'No',
        ...work,
        ...declaration,
      },
    },
    userAddress: { data: { permanentAddress: address, correspondenceAddress: address } },
    userNomineeDetails: chosenNominees(customer).map(({ name, percentage, isMfNominee }) => ({
      nomineeName: name,
      nomineePercentage: percentage,
      isMfNominee,
    })),
  });
});
