/*
 * Gathers a customer's data for one page of review: bank account, personal and professional
 * details, address and nominees. It combines the customer's record with the answers given during
 * account opening, the seeded persons and the portfolio. Stored ids are translated into names on
 * the way, and what isn't known yet is mostly left undefined, so that it drops out of the JSON.
 * The route serves customers at any stage, so each source may be empty.
 */
import { Hono } from 'hono';
import { requireOwner } from '../bank.ts';
import { GENDER } from '../codes.ts';
import type { Customer } from '../customers.ts';
import {
  identificationTypes,
  incomeSlabs,
  maritalStatuses,
  occupations,
  wealthSources,
} from '../data/formOptions.ts';
import { home, persons } from '../data/persons.ts';
import { countries } from '../data/places.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { openingOf } from './accountOpening.ts';
import { chosenNominees } from './nominees.ts';

/**
 * Converts the id, because declarations are stored as they were sent and may hold text. A missing
 * id becomes NaN and matches nothing, so the name is undefined.
 */
const nameIn = (list: { id: number; name: string }[], id?: unknown) =>
  list.find(entry => entry.id === Number(id))?.name;

/** The countries besides India in which a customer says they pay tax. */
const taxResidencies = (declaration: Record<string, unknown>) =>
  Object.fromEntries(
    [2, 3, 4].flatMap(index => [
      [`countryOfTaxResidency${index}Name`, nameIn(countries, declaration[`countryOfTaxResidency${index}`])],
      [
        `identificationType${index}Name`,
        nameIn(identificationTypes, declaration[`identificationType${index}`]),
      ],
      [`taxIdentificationNumber${index}`, declaration[`taxIdentificationNumber${index}`]],
    ]),
  );

/** The savings account chosen for the investments. */
function bankAccountOf({ id, accountId, savingsAccounts = [] }: Customer) {
  // Before a choice has been made, the first account stands in for the default.
  const account = savingsAccounts.find(({ isDefault }) => isDefault) ?? savingsAccounts[0];
  // The review calls the holding pattern the account type, so it is added under that name next to
  // the original fields.
  if (account) return { ...account, accountType: account.holdingPattern, ifscCode: 'VLTR0000042' };
  // Customers without a list of savings accounts may still have an account number in their
  // portfolio.
  const { bankAccountNo } = portfolioOf(id).account;
  // Needs both an investment account and a number. Otherwise the result is falsy, which the route
  // turns into an empty list.
  return (
    accountId &&
    bankAccountNo && {
      accountNumber: bankAccountNo,
      accountType: 'Single',
      ifscCode: 'VLTR0000042',
      branchName: 'Koramangala, Bengaluru',
    }
  );
}

/** Everything that the bank has on record about a customer. */
export const accountReview = new Hono().get('/:userId/reviewUserDetails', c => {
  const customer = requireOwner(c, 'userId');
  // The empty declaration lets the lookups below run for customers who haven't declared anything.
  const { professional, declaration = {} } = openingOf(customer);
  // The work details belong to the professional section, so they are split off here. Customers
  // without an entry get nothing from either part, as spreading undefined adds no fields.
  const { work, ...person } = persons[customer.key] ?? {};
  const account = bankAccountOf(customer);
  // An address appears only once the investment account exists. It then serves as both the
  // permanent and the correspondence address.
  const address = customer.accountId && home;
  // These options have a value and a label instead of an id and a name, so the lookup above
  // doesn't fit them.
  const maritalStatus = maritalStatuses.find(({ value }) => value === professional?.maritalStatus)?.label;
  const { spouseName, birthCity, fatherName } = professional ?? {};
  // The seeded person and work details are spread last in their sections and replace fields of the
  // same name. An unknown marital status is left out of the personal data, but counts as 'Single'
  // in the part about account opening.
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
        maritalStatusLabel: maritalStatus,
        fatherName,
        spouseName,
        ...person,
      },
      metaData: {
        accountOpening: { maritalStatus: maritalStatus ?? 'Single', spouseName, birthCity, fatherName },
      },
    },
    userProfessionalDetails: {
      data: {
        country: nameIn(countries, professional?.country),
        occupation: nameIn(occupations, professional?.occupation),
        sourceOfFunds: nameIn(wealthSources, professional?.sourceOfFunds),
        grossAnnualIncome: nameIn(incomeSlabs, professional?.grossAnnualIncome),
        addressType: professional?.addressType,
        countryOfTaxResidency: 'India',
        politicalExposure: declaration.politicalExposure ?? 'No',
        ...taxResidencies(declaration),
        ...work,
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
