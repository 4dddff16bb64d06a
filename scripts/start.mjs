// npm start: the app in the browser, and the sandbox bank behind it.
import { ensurePackages, run, sandbox } from './ensure.mjs';

ensurePackages();
console.log('Building the app for the browser …');
run('expo', ['export', '--platform', 'web', '--output-dir', 'dist']);
run('node', sandbox);
