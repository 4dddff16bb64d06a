/*
 * Leads a customer through opening an investment account, one route for each step. Steps that move
 * the customer on compare the status with the ones they accept, refuse with the current status if
 * it doesn't fit, and set the next status only after the answers have been checked. The order is
 * savings account, professional details, tax declaration, nominees, open account; none of these
 * routes sets the status for completed nominees, which the last step needs. Answers are kept in a
 * state per customer, which the account review reads as well.
 */
import { Hono } from 'hono';
import { bodyOf, nextId, requireOwner, serviceState } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { APPUSERSTATUS } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { addressTypes, incomeSlabs, occupations, wealthSources } from '../data/formOptions.ts';
import { countries } from '../data/places.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

/** Refuses a step because the customer is at another one. */
export const wrongStage = ({ status, remarks }: Customer) =>
  refuse(484, JSON.stringify({ appUserStatus: status, remarks }));

/** Creates the investment account, which exists once the customer's identity has been proven. */
export function openAccountOf(customer: Customer) {
  // Assigns an id only if there is none yet, so repeated calls return the same account and don't
  // use up further ids.
  customer.accountId ??= nextId();
  return customer.accountId;
}

/**
 * The answers as the form sends them, and as they are stored. Occupation, source of funds, income,
 * country and address type are ids from the lists of options.
 */
interface Professional {
  /**
   * Matched against the value of an option, not against an id as the other choices are.
   */
  maritalStatus: number;
  spouseName: string;
  birthCity: string;
  country: number;
  occupation: number;
  sourceOfFunds: number;
  grossAnnualIncome: number;
  fatherName: string;
  /**
   * The id is checked against the list of address types. The name next to it is what the account
   * review shows.
   */
  addressTypeId: number;
  addressType: string;
}

/** The details of seeded customers who have already entered theirs. */
const seededDetails: Professional = {
  maritalStatus: 2,
  spouseName: '',
  birthCity: 'Pune',
  country: countries.find(({ name }) => name === 'India')!.id,
  occupation: occupations[0].id,
  sourceOfFunds: wealthSources[0].id,
  grossAnnualIncome: incomeSlabs[2].id,
  fatherName: 'Mohan Lal',
  addressTypeId: addressTypes[0].id,
  addressType: addressTypes[0].name,
};

/**
 * The callback supplies the state to begin with: customers whose status is already past the
 * professional details get the seeded ones, others start empty. The comparison relies on the
 * status codes growing with each step. Routes write to the returned object directly, so it has to
 * be the stored one and not a copy.
 */
export const openingOf = ({ id, status }: Customer) =>
  serviceState<{ professional?: Professional; declaration?: Record<string, unknown>; referral?: string }>(
    'opening',
    id,
    () => (status >= APPUSERSTATUS.FATCAReady ? { professional: seededDetails } : {}),
  );

/**
 * Compares strictly, so an id that arrives as text has to be converted first.
 */
const isIn = (list: { id: number }[], chosen: number) => list.some(({ id }) => id === chosen);

/** The steps from the choice of a savings account to the open investment account. */
export const accountOpening = new Hono()
  .get('/Account/:accountId/fetchBankAccounts', c => {
    const { savingsAccounts = [], name } = requireOwner(c, 'accountId');
    // The account is spread last, so that its own default flag replaces the false once one has
    // been chosen.
    return c.json(
      savingsAccounts.map(account => ({ isActive: true, isDefault: false, accountName: name, ...account })),
    );
  })
  .post('/BankAccount/:accountId/updateBankAccountDetailsById/:id', async c => {
    const customer = requireOwner(c, 'accountId');
    // Only one status is accepted. A successful choice changes it, so a second attempt is refused.
    // Refusing throws, so nothing after it runs.
    if (customer.status !== APPUSERSTATUS.mpinSet) wrongStage(customer);
    const { isDefault } = await bodyOf<{ isDefault: boolean }>(c);
    if (!isDefault) refuse(400, 'Investments need an account that they are paid from.');
    const { savingsAccounts = [] } = customer;
    // Path parameters are text. Anything that isn't a number becomes NaN, which equals no id and
    // is refused in the next step.
    const id = Number(c.req.param('id'));
    if (!isIn(savingsAccounts, id)) refuse(400, 'You don’t have this account.');
    // Goes through all accounts, not just the chosen one, so that an earlier default is cleared.
    // The number is also put into the portfolio.
    for (const account of savingsAccounts) {
      account.isDefault = account.id === id;
      if (account.isDefault) portfolioOf(customer.id).account.bankAccountNo = account.accountNumber;
    }
    customer.status = APPUSERSTATUS.bankAccountIsReady;
    return done(c);
  })
  .get('/AppUser/:userId/getSignature', c => {
    // Customers have a signature unless their record says otherwise. A missing one is a normal
    // answer with a flag, not a refusal.
    const { hasSignature = true } = requireOwner(c, 'userId');
    return c.json(hasSignature ? { success: true } : { success: false, message: 'Signature not found' });
  })
  .get('/AppUser/:userId/fetchProfessionalDetails', c => {
    const { professional: saved } = openingOf(requireOwner(c, 'userId'));
    // Prefills the form. Before anything is saved, only the birth city and the country have
    // suggestions; the undefined choices are left out of the JSON.
    return c.json({
      data: {
        maritalStatusId: saved?.maritalStatus,
        spouseName: saved?.spouseName ?? '',
        birthCity: saved?.birthCity ?? 'Pune',
        countryId: saved?.country ?? countries.find(({ name }) => name === 'India')?.id,
        occupationId: saved?.occupation,
        sourceOfFundsId: saved?.sourceOfFunds,
        grossAnnualIncomeId: saved?.grossAnnualIncome,
        fatherName: saved?.fatherName ?? '',
        addressTypeId: saved?.addressTypeId,
      },
    });
  })
  .put('/AppUser/:userId/updateProfessionalDetails', async c => {
    const customer = requireOwner(c, 'userId');
    const { bankAccountIsReady, FATCAReady } = APPUSERSTATUS;
    // The second status lets customers correct their answers until they have made the tax
    // declaration.
    if (![bankAccountIsReady, FATCAReady].includes(customer.status)) wrongStage(customer);
    const professional = await bodyOf<Professional>(c);
    const { addressTypeId, occupation, sourceOfFunds, grossAnnualIncome } = professional;
    const isKnown =
      isIn(addressTypes, addressTypeId) &&
      isIn(occupations, occupation) &&
      isIn(wealthSources, sourceOfFunds) &&
      isIn(incomeSlabs, grossAnnualIncome);
    if (!isKnown) refuse(400, 'We don’t know one of your answers.');
    // Replaces all earlier answers at once; nothing is merged.
    openingOf(customer).professional = professional;
    customer.status = FATCAReady;
    return c.json({ sucess: true });
  })
  .post('/AppUser/:userId/updateDecleration', async c => {
    const customer = requireOwner(c, 'userId');
    const { FATCAReady, nomineeStep } = APPUSERSTATUS;
    // Can be repeated while the customer is at the nominees, and then replaces the earlier
    // declaration.
    if (![FATCAReady, nomineeStep].includes(customer.status)) wrongStage(customer);
    const declaration = await bodyOf<Record<string, unknown>>(c);
    // Up to three further countries are numbered from 2 to 4. A number without a country passes,
    // while a country needs both a kind of identification and a tax number.
    const isComplete = [2, 3, 4].every(
      index =>
        !declaration[`countryOfTaxResidency${index}`] ||
        (declaration[`identificationType${index}`] && declaration[`taxIdentificationNumber${index}`]),
    );
    // The second country and the answer 'Yes' have to come together: 'Yes' without the country is
    // refused, and so is the country with any other answer.
    if (!isComplete || Boolean(declaration.countryOfTaxResidency2) !== (declaration.taxResident === 'Yes'))
      refuse(400, 'Each country where you pay tax needs your tax number.');
    openingOf(customer).declaration = declaration;
    customer.status = nomineeStep;
    return c.json({ success: true });
  })
  .post('/AppUser/:userId/investmentAccountCreated', c => {
    const customer = requireOwner(c, 'userId');
    const { nomineeCompleted, investmentAccountReady } = APPUSERSTATUS;
    // Accepts the final status too, so a repeated call succeeds and leaves the customer as they
    // are.
    if (![nomineeCompleted, investmentAccountReady].includes(customer.status)) wrongStage(customer);
    customer.status = investmentAccountReady;
    return done(c);
  })
  .post('/AccountReferral/:accountId/postAccountReferral', async c => {
    const customer = requireOwner(c, 'accountId');
    const { referralCode } = await bodyOf<{ referralCode: string }>(c);
    const details = openingOf(customer);
    // The first code stays. An empty one doesn't count as named, so another can follow it.
    if (details.referral) refuse(412, 'You have named somebody already.');
    details.referral = referralCode;
    return done(c);
  });
