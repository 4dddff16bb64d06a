import { flag, list, needed, number, type Read, record, text } from '#/core/records';

export const FaqEntry = record({ master_question_id: number, question: text, answer: text });
export type FaqEntry = Read<typeof FaqEntry>;

export const FaqReply = record({ data: needed(list(FaqEntry)) });
export type FaqReply = Read<typeof FaqReply>;

export const FaqSearchReply = record({
  success: needed(flag),
  /** In the order in which they show. */
  data: record({ qna_output: list(FaqEntry) }),
  /** Shown below the results. It may contain links to mail addresses. */
  default_message: text,
});
export type FaqSearchReply = Read<typeof FaqSearchReply>;
