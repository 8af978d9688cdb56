import { spawn } from 'node:child_process';
import { root } from '../setup.mjs';

const PORT = 4280;
export const UNIVERSITY = `http://localhost:${PORT}`;

/** Serves the built app with the local university; `kill()` closes it. */
export async function openUniversity(appFolder) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts', String(PORT), appFolder], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve) => server.stdout.once('data', resolve));
  return server;
}
