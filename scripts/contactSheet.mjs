// Puts drawings on contact sheets, so that they can be looked at without the app:
//   npm run sheet -- art/glyphs /tmp/sheet.png
//   npm run sheet -- art/people/LockIcon.svg art/shared.md /tmp/sheet.png --on=#1c3fca --times=6
// Each is shown at its actual size and three times as large, with a dashed outline around its canvas. From a Markdown
// file, each "svg" code block is taken. Whatever doesn't fit on one sheet goes to /tmp/sheet-2.png and so on.
import { globSync, readFileSync, statSync } from 'node:fs';
import { basename } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { browserPath } from './browser.cjs';

const SHEET = { width: 1500, height: 1400 };
const FACES = { Regular: '400Regular', Medium: '500Medium', SemiBold: '600SemiBold', Bold: '700Bold' };

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { on: { type: 'string', default: '#fff' }, times: { type: 'string', default: '3' } },
});
const target = positionals.pop();

/** Name and text of each drawing in a file. */
function drawingsIn(file) {
  const text = readFileSync(file, 'utf8');
  if (file.endsWith('.svg')) return [[basename(file, '.svg'), text]];
  return [...text.matchAll(/^#+ (.*)$(?:(?!^#)[\s\S])*?```svg\n([\s\S]*?)```/gm)].map(([, name, svg]) => [
    name,
    svg,
  ]);
}

const drawings = positionals
  .flatMap(source => (statSync(source).isDirectory() ? globSync(`${source}/**/*.svg`).sort() : source))
  .flatMap(drawingsIn);

const fonts = Object.entries(FACES).map(([name, face]) => {
  const data = readFileSync(`node_modules/@expo-google-fonts/inter/${face}/Inter_${face}.ttf`, 'base64');
  return `@font-face { font-family: Inter-${name}; src: url(data:font/ttf;base64,${data}) }`;
});
const style = `<style>${fonts.join('')}
  body { margin: 0; padding: 12px; width: ${SHEET.width - 24}px; background: ${options.on}; }
  body, figure > div { display: flex; flex-wrap: wrap; align-items: flex-end; align-content: flex-start; gap: 14px; }
  figure { margin: 0; } figure > div { flex-wrap: nowrap; }
  figcaption { font: 11px Inter-Medium; color: #777; padding-top: 4px; }
  span { outline: 1px dashed #e33a; overflow: hidden; flex: none; } svg { display: block; transform-origin: 0 0; }
</style>`;

const sideOf = (svg, side) => Number(new RegExp(`<svg[^>]*\\s${side}="([\\d.]+)`).exec(svg)?.[1]);

function figure([name, svg], number) {
  const [width, height] = [sideOf(svg, 'width'), sideOf(svg, 'height')];
  const drawingAt = times => {
    // Ids are shared by the whole page.
    const withUniqueIds = svg.replace(/(\sid="|url\(#|href="#)/g, `$1n${number}x${times}`);
    const box = `width:${width * times}px;height:${height * times}px`;
    return `<span style="${box}">${withUniqueIds.replace('<svg', `<svg style="transform:scale(${times})"`)}</span>`;
  };
  const pictures = `${drawingAt(1)}${drawingAt(Number(options.times))}`;
  return `<figure><div>${pictures}</div><figcaption>${name} ${width}×${height}</figcaption></figure>`;
}

const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage({ viewport: { width: SHEET.width, height: 100 } });
const show = figures => page.setContent(`${style}${figures.join('')}`);
const fits = async figures => {
  await show(figures);
  return page.evaluate(height => document.documentElement.scrollHeight <= height, SHEET.height);
};

const sheets = [];
for (const next of drawings.map(figure)) {
  const sheet = sheets.at(-1);
  if (sheet && (await fits([...sheet, next]))) sheet.push(next);
  else sheets.push([next]);
}
for (const [i, sheet] of sheets.entries()) {
  await show(sheet);
  await page.evaluate(() => document.fonts.ready);
  const path = i ? target.replace(/\.png$/, `-${i + 1}.png`) : target;
  await page.screenshot({ path, fullPage: true });
  console.log(path);
}
await browser.close();
