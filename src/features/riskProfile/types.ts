import { list, needed, number, type Read, record, text } from '#/core/records';

export const RiskProfileQuestion = record({
  id: needed(number),
  question: needed(text),
  possibleAnswers: needed(list(record({ id: needed(number), answer: needed(text), score: needed(number) }))),
});
export type RiskProfileQuestion = Read<typeof RiskProfileQuestion>;

export type RiskProfilePossibleAnswer = RiskProfileQuestion['possibleAnswers'][number];

export interface RiskProfileAnswer {
  riskProfileQuestionId: number;
  riskProfileQuestionPossibleAnswerId: number;
}
