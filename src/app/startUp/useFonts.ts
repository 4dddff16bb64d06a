import { useFonts as useExpoFonts } from 'expo-font';
import { fontFiles } from './fontFiles';

/** True once texts can be drawn. A font that fails to load must not keep the customer out. */
export function useFonts() {
  const [loaded, failure] = useExpoFonts(fontFiles);
  return loaded || Boolean(failure);
}
