import { Asset } from 'expo-asset';
import { useLayoutEffect } from 'react';
import { Fonts } from '#/components/global/theme/fonts';
import { fontFiles } from './fontFiles';

/** The first screens are written in these. */
const FIRST = [Fonts.regular, Fonts.medium, Fonts.bold];

const faceOf = ([family, file]: [string, number]) =>
  `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`;

/** A browser draws a text at once, and puts the right letters in place when they come: most when first asked for. */
export function useFonts() {
  useLayoutEffect(() => {
    const faces = document.createElement('style');
    faces.textContent = Object.entries(fontFiles).map(faceOf).join('');
    document.head.append(faces);
    for (const family of FIRST) document.fonts.load(`1em "${family}"`).catch(() => {});
  }, []);
  return true;
}
