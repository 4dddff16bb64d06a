// npm run dev: the same app with fast refresh, against the sandbox bank.
import { spawn } from 'node:child_process';
import { ensurePackages, env, root, run, sandbox } from './ensure.mjs';

ensurePackages();
const port = process.env.PORT ?? '4010';
const bank = spawn('node', sandbox, {
  cwd: root,
  env: { ...env, APP_URL: 'http://localhost:8081' },
  stdio: 'inherit',
});
process.on('exit', () => bank.kill());
run('expo', ['start', '--web'], { EXPO_PUBLIC_API_URL: `http://localhost:${port}/api` });
