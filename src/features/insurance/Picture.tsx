import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { scale } from '#/components/global/theme/scale';
import { SvgText } from '#/icons';
import { toSandbox } from '#/platform/sandboxPages';

async function fetchDrawing(address: string) {
  const { data } = await axios.get<string>(toSandbox(address), { responseType: 'text' });
  return data;
}

interface PictureProps {
  /** Of an SVG. */
  address?: string;
  width: number;
  height: number;
}

/** An SVG from the web. If it can't be loaded, its place stays empty. */
export function Picture({ address = '', width, height }: PictureProps) {
  const { data } = useQuery({
    queryKey: ['picture', address],
    queryFn: () => fetchDrawing(address),
    enabled: address.startsWith('https://'),
    staleTime: Number.POSITIVE_INFINITY,
  });
  return <SvgText xml={data ?? ''} width={scale(width)} height={scale(height)} />;
}
