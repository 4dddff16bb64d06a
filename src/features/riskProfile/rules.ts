import type { RiskProfile } from '#/core/types';
import type { RiskProfileAnswer, RiskProfileQuestion } from './types';

/** The answers given, by the ids of their questions. */
export type Answers = Record<number, number>;

export const toRiskProfileAnswers = (answers: Answers): RiskProfileAnswer[] =>
  Object.entries(answers).map(([questionId, answerId]) => ({
    riskProfileQuestionId: Number(questionId),
    riskProfileQuestionPossibleAnswerId: answerId,
  }));

/**
 * The likely result of the questionnaire. It assumes that the remaining answers are like those up to the current
 * question.
 */
export function expectedProfile(
  questions: RiskProfileQuestion[],
  answers: Answers,
  position: number,
  profiles: RiskProfile[],
) {
  const scores = questions.slice(0, position + 1).flatMap(({ id, possibleAnswers }) => {
    const given = possibleAnswers.find(answer => answer.id === answers[id]);
    return given ? [given.score] : [];
  });
  const projected = (scores.reduce((sum, score) => sum + score, 0) / scores.length) * questions.length;
  return profiles.find(
    ({ minScore = Number.NaN, maxScore = Number.NaN }) => minScore <= projected && projected <= maxScore,
  );
}

// Each card of the carousel has a section of the slider, with one position where the thumb rests.

export const SLIDER = { min: 10, max: 50 } as const;

const SECTION_STARTS = [16, 25, 35, 42];

export const cardAt = (value: number) => SECTION_STARTS.filter(start => value >= start).length;

export const restPositionOf = (card: number) => 9 * card + 12;

/** Within the section of the same card, the thumb stays where it was moved to. */
export const sliderValueAfter = (before: number, value: number) =>
  cardAt(before) === cardAt(value) ? value : restPositionOf(cardAt(value));
