import {
  array,
  boolean,
  defaultToEmpty,
  type Infer,
  identifier,
  object,
  required,
  string,
  withDefault,
} from '#/core/schema';

export const FaqEntry = object({ master_question_id: identifier, question: string, answer: string });
export type FaqEntry = Infer<typeof FaqEntry>;

export const FaqReply = object({ data: required(withDefault([], array(FaqEntry))) });
export type FaqReply = Infer<typeof FaqReply>;

/** An empty reply also means that there are no suggestions. */
export const FaqSearchReply = defaultToEmpty(
  object({
    success: boolean,
    /** In display order. */
    data: object({ qna_output: array(FaqEntry) }),
    /** Shown below the results. It may contain links to e-mail addresses. */
    default_message: string,
  }),
);
export type FaqSearchReply = Infer<typeof FaqSearchReply>;
