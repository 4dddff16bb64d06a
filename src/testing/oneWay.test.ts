import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const SRC = join(__dirname, '..');

/** The folder of a file: a journey, a subject of the bank, or another folder of `src/`. */
const folderOf = (file: string) => /^(?:features\/|bank\/)?[^/]+/.exec(file)?.[0] ?? file;

/** The imports of the journeys and of the bank's subjects, including types. */
const imports = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
  .filter(file => /^(features|bank)\/.*\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
  .flatMap(file =>
    [...readFileSync(join(SRC, file), 'utf8').matchAll(/(?:from|import|import\()\s*'([#.][^']+)'/g)].map(
      ([, name]) => {
        const target = name.startsWith('#/') ? name.slice(2) : relative(SRC, join(SRC, dirname(file), name));
        return { file, name, from: folderOf(file), to: folderOf(target) };
      },
    ),
  );

/**
 * Removes folders that import none of the others, or that none of the others import, until nothing changes. What
 * remains are circles.
 */
function circles() {
  let left = imports.filter(({ from, to }) => from !== to);
  for (let size = -1; size !== left.length; ) {
    size = left.length;
    const [leaning, bearing] = [new Set(left.map(({ from }) => from)), new Set(left.map(({ to }) => to))];
    left = left.filter(({ from, to }) => leaning.has(to) && bearing.has(from));
  }
  return [...new Set(left.map(({ from, to }) => `${from} → ${to}`))];
}

test('journeys, and the subjects of the bank, import each other one way only', () => {
  expect(circles()).toEqual([]);
});

// The linter only guards imports that start with "#/".
test('a path with dots stays within its journey', () => {
  const strays = imports.filter(({ name, from, to }) => name.startsWith('.') && from !== to);
  expect(strays.map(({ file, name }) => `${file} imports ${name}`)).toEqual([]);
});
