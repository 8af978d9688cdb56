/*
 * Starts the local university, then the app's development server, and prints whom one can sign in
 * as once the app answers. The university comes first because its address goes into the settings
 * that the app is built with.
 */
import { spawn } from 'node:child_process';
import { createPeople } from './people';
import { startUniversity } from './server';
import { settings } from './settings';

const { UNIVERSITY_PORT = '4000', APP_PORT = '8081' } = process.env;
const appUrl = `http://localhost:${APP_PORT}`;

async function answers(url: string): Promise<boolean> {
  // While nothing listens yet, `fetch` rejects; that counts as no answer, so the waiting goes on.
  const answer = await fetch(url, { headers: { accept: 'text/html' } }).catch(() => undefined);
  return answer?.ok ?? false;
}

async function start() {
  const university = await startUniversity({ port: Number(UNIVERSITY_PORT) });
  // Environment variables are text, so settings of other types are left out.
  const constants = Object.entries(settings(university.url)).filter(([, value]) => typeof value === 'string');
  const app = spawn('npx', ['--no-install', 'expo', 'start', '--port', APP_PORT], {
    env: { ...process.env, ...Object.fromEntries(constants), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  app.on('exit', (status) => process.exit(status ?? 0));

  console.log('Building the app ...');
  while (!(await answers(appUrl))) await new Promise((resolve) => setTimeout(resolve, 500));
  console.log(`\nOpen ${appUrl} and sign in as one of these people of the University of Montealba:\n`);
  for (const { username, password, about } of createPeople().all) {
    console.log(`  ${username.padEnd(24)} ${password.padEnd(20)} ${about}`);
  }
  console.log('\nStop with Ctrl+C.');
}

start();
