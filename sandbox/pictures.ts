import { readFileSync } from 'node:fs';

/** The SVG text of one of the bank's own pictures, by its folder and its name: ('goals', 'Dream Car'). */
export const picture = (folder: string, name: string) =>
  readFileSync(
    new URL(`../art/server/${folder}/${name.toLowerCase().replaceAll(' ', '-')}.svg`, import.meta.url),
    'utf8',
  );
