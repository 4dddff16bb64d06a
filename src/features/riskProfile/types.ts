import { array, type Infer, number, object, required, string } from '#/core/schema';

export const RiskProfileQuestion = object({
  id: required(number),
  question: required(string),
  possibleAnswers: required(
    array(object({ id: required(number), answer: required(string), score: required(number) })),
  ),
});
export type RiskProfileQuestion = Infer<typeof RiskProfileQuestion>;

export type RiskProfilePossibleAnswer = RiskProfileQuestion['possibleAnswers'][number];

export interface RiskProfileAnswer {
  riskProfileQuestionId: number;
  riskProfileQuestionPossibleAnswerId: number;
}
