import { skipToken, useQuery } from '@tanstack/react-query';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { useApiQuery } from '#/core/query';
import { FaqReply, FaqSearchReply } from './types';

const CHAT = 'UserManagement/chat';
const SHORTEST_SEARCH = 3;

/** What many ask. */
export const useGetChatQuestions = (limit = 10) =>
  useApiQuery({ path: `${CHAT}/${API_ENDPOINTS.fetchAllQuestions}`, params: { limit } }, FaqReply);

/** The questions that a text finds. A text that is too short isn't looked for. */
export function useFaqSearch(searched: string) {
  const input = searched.trim();
  const path = `${CHAT}/${API_ENDPOINTS.chatbotFAQ}`;
  const search = async () => bodyOf(await Api.post(path, { input, no_of_records: 50 }), FaqSearchReply);
  const { data, isError, refetch } = useQuery({
    queryKey: [path, input],
    queryFn: input.length >= SHORTEST_SEARCH ? search : skipToken,
    retry: false,
  });
  return {
    data,
    isWanted: input.length >= SHORTEST_SEARCH,
    isFailing: isError,
    tryAgain: () => void refetch(),
  };
}
