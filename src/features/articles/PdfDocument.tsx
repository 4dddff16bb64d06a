import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { fetchFile } from '#/core/http/download';
import { queryClient } from '#/core/query/queryClient';
import { cacheDocument, deleteCachedDocument, getCachedDocument } from '#/platform/documentCache';
import { PdfPages } from '#/platform/PdfPages';

/** Downloads a document, unless it is cached. */
async function readDocument(address: string) {
  const cached = getCachedDocument(address);
  if (cached) return cached;
  const content = await fetchFile(address);
  const beginning = String.fromCharCode(...new Uint8Array(content).subarray(0, 5));
  if (beginning !== '%PDF-') throw new Error('The file isn’t a PDF.');
  return cacheDocument(address, content);
}

/** A PDF from the web, shown in the app. */
export function PdfDocument({ address = '', title }: { address?: string; title?: string }) {
  const [isUnreadable, setIsUnreadable] = useState(false);
  const queryKey = ['document', address];
  const { data, isError } = useQuery({
    queryKey,
    queryFn: () => readDocument(address),
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });
  const showFailure = () => {
    deleteCachedDocument(address);
    setIsUnreadable(true);
  };
  const tryAgain = () => {
    setIsUnreadable(false);
    queryClient.resetQueries({ queryKey });
  };
  return (
    <QueryGate
      queries={[{ isFailing: isError || isUnreadable, tryAgain }]}
      data={isUnreadable ? undefined : data}
    >
      {uri => <PdfPages uri={uri} title={title} onError={showFailure} />}
    </QueryGate>
  );
}
