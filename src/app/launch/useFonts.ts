import { useFonts as useExpoFonts } from 'expo-font';
import { fontFiles } from './fontFiles';

/** True once the fonts have loaded, or failed to load: missing fonts mustn't keep anybody out. */
export function useFonts() {
  const [loaded, failure] = useExpoFonts(fontFiles);
  return loaded || Boolean(failure);
}
