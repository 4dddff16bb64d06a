// Bundles the app for both phones, as their release builds do, and proves that their JavaScript engine can compile it.
import { globSync } from 'node:fs';
import { devNull } from 'node:os';
import { join } from 'node:path';
import { build, phoneRelease, root, run } from './ensure.mjs';

const system = { linux: 'linux64', darwin: 'osx', win32: 'win64' }[process.platform];
const compiler = join(root, `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`);

for (const platform of ['android', 'ios']) {
  const folder = `dist/phones/${platform}`;
  build(platform, folder, phoneRelease);
  const [bundle] = globSync(join(root, folder, '_expo/static/js/*/*.js'));
  run(compiler, ['-w', '-O0', '-emit-binary', '-out', devNull, bundle]);
}
