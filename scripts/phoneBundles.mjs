// Bundles the app for both phones, as their release builds do, and proves that their JavaScript engine can compile it.
import { globSync } from 'node:fs';
import { join } from 'node:path';
import { build, phoneRelease, root, run } from './ensure.mjs';

const system = { linux: 'linux64', darwin: 'osx' }[process.platform];
const compiler = join(root, `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`);

for (const platform of ['android', 'ios']) {
  const folder = `dist/phones/${platform}`;
  build(platform, folder, phoneRelease);
  const [bundle] = globSync(join(root, folder, '_expo/static/js/*/*.js'));
  // Not to /dev/null: the compiler replaces that file if it may, as on a CI machine where the tests run as root.
  run(compiler, ['-w', '-O0', '-emit-binary', '-out', join(root, folder, 'app.hbc'), bundle]);
}
