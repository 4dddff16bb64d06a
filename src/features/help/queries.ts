import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { FaqReply, FaqSearchReply } from './types';

const CHAT = 'UserManagement/chat';
const MIN_SEARCH_LENGTH = 3;

/** The most frequent questions. */
export const useGetChatQuestions = (limit = 10) =>
  useApiQuery({ path: `${CHAT}/${API_ENDPOINTS.fetchAllQuestions}`, params: { limit } }, FaqReply);

/** The questions that match a text. Short texts aren't searched for. */
export function useFaqSearch(searched: string) {
  const input = searched.trim();
  const isWanted = input.length >= MIN_SEARCH_LENGTH;
  const body = { input, no_of_records: 50 };
  const path = `${CHAT}/${API_ENDPOINTS.chatbotFAQ}`;
  return { isWanted, ...useApiQuery({ path, body, enabled: isWanted }, FaqSearchReply) };
}
