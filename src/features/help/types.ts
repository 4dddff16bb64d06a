import { absentAs, flag, identifier, list, needed, orEmpty, type Read, record, text } from '#/core/records';

export const FaqEntry = record({ master_question_id: identifier, question: text, answer: text });
export type FaqEntry = Read<typeof FaqEntry>;

export const FaqReply = record({ data: needed(absentAs([], list(FaqEntry))) });
export type FaqReply = Read<typeof FaqReply>;

/** An empty reply, too, says that there are no suggestions. */
export const FaqSearchReply = orEmpty(
  record({
    success: flag,
    /** In the order in which they show. */
    data: record({ qna_output: list(FaqEntry) }),
    /** Shown below the results. It may contain links to mail addresses. */
    default_message: text,
  }),
);
export type FaqSearchReply = Read<typeof FaqSearchReply>;
