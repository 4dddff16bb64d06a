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

const outward = imports.filter(({ from, to }) => from !== to);

/** One import for each pair of folders. */
const steps = [...new Map(outward.map(step => [`${step.from} ${step.to}`, step])).values()];

const describeImport = ({ file, name }: (typeof imports)[number]) => `${file} imports ${name}`;

/** The shortest path from an import back to its own folder (breadth-first search). Empty when there is none. */
function findCycle(first: (typeof imports)[number]) {
  const paths = [[first]];
  const seen = new Set([first.to]);
  for (const path of paths) {
    const end = path.at(-1)?.to;
    if (end === first.from) return path.map(describeImport);
    for (const next of steps.filter(({ from, to }) => from === end && !seen.has(to))) {
      seen.add(next.to);
      paths.push([...path, next]);
    }
  }
  return [];
}

test('journeys and the bank’s subjects have no circular imports', () => {
  const cycles = steps.map(findCycle).filter(cycle => cycle.length > 0);
  const [shortest = []] = cycles.sort((one, other) => one.length - other.length);
  expect(shortest).toEqual([]);
});

// The linter only guards imports that start with "#/".
test('a relative import stays within its journey', () => {
  expect(outward.filter(({ name }) => name.startsWith('.')).map(describeImport)).toEqual([]);
});
