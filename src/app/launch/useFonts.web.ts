import { Asset } from 'expo-asset';
import { useLayoutEffect } from 'react';
import { Fonts } from '#/components/global/theme/fonts';
import { fontFiles } from './fontFiles';

/** The fonts of the first screens, which load at once. */
const PRELOADED = [Fonts.regular, Fonts.medium, Fonts.bold];

const faceOf = ([family, file]: [string, number]) =>
  `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`;

/**
 * A browser shows texts at once, and swaps in the font when it has loaded. Most fonts load when they are first used.
 */
export function useFonts() {
  useLayoutEffect(() => {
    const faces = document.createElement('style');
    faces.textContent = Object.entries(fontFiles).map(faceOf).join('');
    document.head.append(faces);
    for (const family of PRELOADED) document.fonts.load(`1em "${family}"`).catch(() => {});
  }, []);
  return true;
}
