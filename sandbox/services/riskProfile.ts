import { type Context, Hono } from 'hono';
import type { RiskProfileAnswer } from '#/features/riskProfile/types';
import { bodyOf, requireOwner } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { riskProfiles } from '../data/investing.ts';
import { riskQuestions } from '../data/riskQuestions.ts';
import { refuse } from '../refusal.ts';

const profilesFor = (c: Context) => riskProfiles(c.req.header('locale') === 'hi_lv');

const profileBy = (c: Context, id: number) =>
  profilesFor(c).find(profile => profile.id === id) ?? refuse(404, 'There is no such investment profile.');

const scoreOf = ({ riskProfileQuestionId, riskProfileQuestionPossibleAnswerId }: RiskProfileAnswer) =>
  riskQuestions
    .find(({ id }) => id === riskProfileQuestionId)
    ?.possibleAnswers.find(({ id }) => id === riskProfileQuestionPossibleAnswerId)?.score ??
  refuse(400, 'This answer belongs to no question.');

/** The questionnaire for a risk profile, and its result. */
export const riskQuestionnaire = new Hono()
  .get('/RiskProfileQuestion/fetchRiskProfileQuestions', c => c.json(riskQuestions))
  .post('/RiskProfile/calculateRiskProfile', async c => {
    const answers = await bodyOf<RiskProfileAnswer[]>(c);
    if (answers.length < riskQuestions.length) refuse(400, 'Please answer all questions.');
    const score = answers.reduce((sum, answer) => sum + scoreOf(answer), 0);
    return c.json({ riskProfile: profilesFor(c).find(({ maxScore = 0 }) => score <= maxScore) });
  })
  .get('/RiskProfile/:id{[0-9]+}', c => c.json(profileBy(c, Number(c.req.param('id')))));

/** The risk profile that an account's investments follow. */
export const accountRiskProfile = new Hono()
  .post('/:accountId/submitRiskProfileAnswers', c => {
    requireOwner(c, 'accountId');
    return done(c);
  })
  .put('/:accountId/updateRiskProfileByAccountId', async c => {
    const customer = requireOwner(c, 'accountId');
    const { riskProfileId } = await bodyOf<{ riskProfileId: number }>(c);
    customer.riskProfileId = profileBy(c, riskProfileId).id;
    return done(c);
  });
