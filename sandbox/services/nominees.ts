/*
 * Keeps the nominees of each customer and lets the customer add, change, choose or skip them. The
 * routes first check through requireOwner whose account it is, and then work on the customer's one
 * stored list, whose objects they change in place. Choosing or skipping also moves the customer on
 * in the onboarding. Some changes use up a reference from the two-factor step.
 */
import dayjs from 'dayjs';
import { Hono } from 'hono';
import type { InvestorNominee } from '#/bank/nominees/types';
import type { Id } from '#/core/schema';
import { bank, bodyOf, nextId, requireOwner, serviceState } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { APPUSERSTATUS } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { relationships } from '../data/formOptions.ts';
import { seededNominees } from '../data/nominees.ts';
import { home } from '../data/persons.ts';
import { refuse } from '../refusal.ts';
import { consumeReference } from './twoFactor.ts';

/**
 * The list is filled from the seeds of the customer's key, or starts empty if there are none.
 * Callers push to it and change its objects, so they need the stored list itself and not a copy.
 * The seed is spread last, so it can bring its own ids.
 */
export const nomineesOf = ({ id, key }: Customer) =>
  serviceState('nominees', id, () =>
    (seededNominees[key] ?? []).map(
      (nominee): InvestorNominee => ({ nomineeId: nextId(), nomineeAppUserId: nextId(), ...nominee }),
    ),
  );

export const chosenNominees = (customer: Customer) =>
  nomineesOf(customer).filter(({ isSelected }) => isSelected);

/** A nominee in the app's format. There the share has another name. */
type Sent = Partial<InvestorNominee> & { id?: Id; nomineePercentage?: number };

interface Choice {
  data: { id: Id }[];
  otpRefNumber: string;
}

/**
 * Read on every call, so a change to the configuration document counts from the next request. If
 * the document or the flag is missing, no consent is needed.
 */
const needsConsent = () => {
  const { appConfigs } = bank.documents.appConfigs as { appConfigs?: { isNomineeChanges_V1?: boolean } };
  return Boolean(appConfigs?.isNomineeChanges_V1);
};

/**
 * Turns what the app sends into the stored format: the id is dropped, the share gets its stored
 * name, and the name of the relationship is looked up.
 */
function toNominee({ id: _, nomineePercentage: percentage, ...fields }: Sent) {
  const relation = relationships.funds.find(({ id }) => id === fields.relationshipId);
  if (!relation) refuse(400, 'We don’t know this relationship.');
  // Counts full years, so somebody is a minor until the day of the 18th birthday.
  const isMinor = dayjs().diff(fields.dateOfBirth, 'year') < 18;
  // Refuses both mismatches: a minor without a guardian and an adult with one.
  if (isMinor !== Boolean(fields.guardianName)) refuse(400, 'Minors, and only they, need a guardian.');
  return { ...fields, percentage, relationshipName: relation.name };
}

/**
 * The ids are compared strictly as numbers, so an id from a path has to be converted first.
 */
function nomineeOf(customer: Customer, appUserId: Id) {
  const found = nomineesOf(customer).find(({ nomineeAppUserId }) => nomineeAppUserId === appUserId);
  return found ?? refuse(404, 'We don’t know this nominee.');
}

/** After this step, the customer can review the account. */
function completeStep(customer: Customer) {
  // Only customers who are at this step move on. For all others the status stays as it is, so a
  // later change of nominees doesn't set them back.
  if (customer.status === APPUSERSTATUS.nomineeStep) customer.status = APPUSERSTATUS.nomineeCompleted;
}

export const nominees = new Hono()
  .get('/Account/:accountId/fetchNomineeDetails', c => {
    const all = nomineesOf(requireOwner(c, 'accountId'));
    // A deposit can have any of the nominees. Funds can only have those of the investment account.
    const isForFunds = c.req.query('isOnboardedNominee') === 'true';
    return c.json(isForFunds ? all.filter(({ isMfNominee }) => isMfNominee) : all);
  })
  .post('/InvestorNominee/:accountId/createNominee', async c => {
    const customer = requireOwner(c, 'accountId');
    const nominee = toNominee(await bodyOf<Sent>(c));
    const { nomineeIdNumber: number } = nominee;
    // Nominees without an identity number are not compared, so there can be several of them.
    if (number && nomineesOf(customer).some(({ nomineeIdNumber }) => nomineeIdNumber === number)) {
      refuse(400, 'You have a nominee with this identity number already.');
    }
    // The ids and flags come after the spread, so they win over fields of the same name in the
    // request.
    nomineesOf(customer).push({
      ...nominee,
      nomineeId: nextId(),
      nomineeAppUserId: nextId(),
      isMfNominee: true,
      isNomineeUpdated: true,
      isSyncedViaBank: false,
    });
    return done(c);
  })
  .put('/Account/:accountId/:appUserId/updateNomineeDetails', async c => {
    const nominee = nomineeOf(requireOwner(c, 'accountId'), Number(c.req.param('appUserId')));
    // The new details are checked before anything is assigned, so a refusal leaves the stored
    // nominee as it was.
    Object.assign(nominee, toNominee(await bodyOf<Sent>(c)));
    return c.json({ success: true });
  })
  .put('/Account/:accountId/updateAllnominees', async c => {
    const customer = requireOwner(c, 'accountId');
    const { otpRefNumber, nominees } = await bodyOf<{ otpRefNumber: string; nominees: Sent[] }>(c);
    consumeReference(customer, otpRefNumber);
    for (const { id: _, nomineeAppUserId = 0, nomineeAddress, ...details } of nominees) {
      const nominee = nomineeOf(customer, nomineeAppUserId);
      Object.assign(nominee, details, { isNomineeUpdated: true });
      // Merged separately, since Object.assign has replaced the whole address or left it out. The
      // spread must take the stored fields first, so that sent ones win.
      nominee.nomineeAddress = { ...nominee.nomineeAddress, ...nomineeAddress };
    }
    customer.isNomineeUpdated = true;
    return c.json({ success: true });
  })
  .post('/InvestorNominee/:accountId/saveOnboardingSelectedNominees', async c => {
    const customer = requireOwner(c, 'accountId');
    const body = await bodyOf<Choice | Choice['data']>(c);
    // The app sends either a bare list of choices or an object that also has the reference.
    const { data, otpRefNumber } = Array.isArray(body) ? { data: body, otpRefNumber: '' } : body;
    const chosen = nomineesOf(customer).filter(({ nomineeId }) => data.some(({ id }) => id === nomineeId));
    const total = chosen.reduce((sum, { percentage = 0 }) => sum + percentage, 0);
    // Shares of 60 and 40 pass, 50 and 40 don't. An empty choice adds up to 0 and is refused too,
    // so having no nominee needs the skip route.
    if (total !== 100) refuse(400, 'The shares of your nominees must add up to 100%.');
    // Comes after the check of the shares, so that a wrong total doesn't use up the reference.
    if (needsConsent()) consumeReference(customer, otpRefNumber);
    // Goes through the whole list, so that nominees from an earlier choice are deselected.
    // includes compares the objects themselves, which works because both lists hold the same ones.
    for (const nominee of nomineesOf(customer)) nominee.isSelected = chosen.includes(nominee);
    completeStep(customer);
    return done(c);
  })
  .post('/Account/:accountId/skippedNominee', c => {
    const customer = requireOwner(c, 'accountId');
    // The nominees stay in the list and can still be chosen later.
    for (const nominee of nomineesOf(customer)) nominee.isSelected = false;
    completeStep(customer);
    return done(c);
  })
  .get('/AppUser/:userId/fetchExistingNominee', c => {
    requireOwner(c, 'userId');
    return c.json({ success: true });
  })
  .get('/AppUser/:userId/fetchCorrespondenceAddressDetails', c => {
    requireOwner(c, 'userId');
    const { state, country, ...address } = home;
    return c.json({ ...address, stateId: 16 });
  });
