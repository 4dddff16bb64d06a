// npm run dev: the same app with fast refresh, against the sandbox bank, which restarts when its code changes.
import { spawn } from 'node:child_process';
import { ensurePackages, env, root, run, sandbox } from './ensure.mjs';

ensurePackages();
const port = process.env.PORT ?? '4010';
const bank = spawn('node', ['--watch', '--watch-preserve-output', ...sandbox], {
  cwd: root,
  env: { ...env, APP_URL: 'http://localhost:8081' },
  stdio: 'inherit',
});
process.on('exit', () => bank.kill());
run('expo', ['start', '--web'], { EXPO_PUBLIC_API_URL: `http://localhost:${port}/api` });
// Expo has stopped by Ctrl+C, which it doesn't pass on. The bank would keep this script running.
process.exit();
