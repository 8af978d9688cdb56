// Prints how fast the app is on a modest phone: a processor slowed 4 times, 100 ms for each call.
import { browserBuild, chromium, installPackages, run } from './setup.mjs';

installPackages();
const browserPath = await chromium();
const { benchStart } = await import('./bench/start.mjs');
const { benchStore } = await import('./bench/store.mjs');
const { benchList } = await import('./bench/list.mjs');

const env = { ...process.env, ...browserBuild.env };
if (!run('npx', ['--no-install', ...browserBuild.args], { env, stdio: ['ignore', 'ignore', 'inherit'] }))
  process.exit(1);
await benchStart(browserPath);
await benchStore(browserPath);
await benchList(browserPath);
