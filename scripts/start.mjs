// npm start: the app in the browser, and the sandbox bank behind it.
import { build, ensurePackages, run, sandbox } from './ensure.mjs';

ensurePackages();
console.log('Building the app for the browser …');
build('web', 'dist');
run('node', sandbox);
