// Prints how fast the app is on a modest phone: a processor slowed 4 times, 100 ms for each call.
import { browserBuild, chromium, installPackages, run } from './setup.mjs';

installPackages();
const browserPath = await chromium();
const { benchStart } = await import('./bench/start.mjs');
const { checkModules } = await import('./bench/modules.mjs');
const { benchStore } = await import('./bench/store.mjs');
const { benchList } = await import('./bench/list.mjs');

function build(moreEnv) {
  const env = { ...process.env, ...browserBuild.env, ...moreEnv };
  if (!run('npx', ['--no-install', ...browserBuild.args], { env, stdio: ['ignore', 'ignore', 'inherit'] })) {
    process.exit(1);
  }
}

// Those of the start can be listed when modules have their files' names, which would slow down what is timed.
build({ EXPO_USE_METRO_REQUIRE: '1' });
await checkModules(browserPath);
build();
await benchStart(browserPath);
await benchStore(browserPath);
await benchList(browserPath);
