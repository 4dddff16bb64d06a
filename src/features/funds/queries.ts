import { useTranslation } from 'react-i18next';
import { type FundSearch, fundsQuery, type NfoSearch, OffersPage, offersQuery } from '#/bank/funds/api';
import { SchemeListItem } from '#/bank/funds/fundRecord';
import { pageSchema, usePagedApiQuery } from '#/core/query/pagedQuery';
import { useApiQuery } from '#/core/query/query';

const FundPage = pageSchema(SchemeListItem);

/** The new fund offers that match a search, in the app's language. */
export function useFetchNFOData(search: NfoSearch) {
  const { language } = useTranslation().i18n;
  const query = { key: `InstrumentsReporting/searchForReporting/${language}`, ...offersQuery(search) };
  const { data: fetchNFOData, ...status } = useApiQuery(query, OffersPage);
  return { fetchNFOData, ...status };
}

/** The funds that match a search. Those that the bank recommends come first. */
export function useSearchForReportingList(search: FundSearch, enabled: boolean) {
  const { rows, firstPage, ...funds } = usePagedApiQuery(
    { ...fundsQuery(search), limit: 10, enabled },
    FundPage,
  );
  return { ...funds, rows: rows?.filter(({ instrumentName }) => instrumentName), total: firstPage?.total };
}
