import { onSlowPhone } from './browser.mjs';
import { openUniversity, UNIVERSITY } from './university.mjs';

/** What the frame and its libraries run up to the sign-in screen. A higher number needs a reason. */
const FRAME_MODULES = 1078;

/** Runs in the page as it opens: keeps the names of the modules that run. */
function listModules() {
  globalThis.modules = [];
  let define;
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set(original) {
      define = (run, name, ...others) =>
        original(
          (...parameters) => {
            globalThis.modules.push(String(name));
            return run(...parameters);
          },
          name,
          ...others,
        );
    },
  });
}

/** A count without noise: a start must not get slower with each feature that the app has. */
export async function checkModules(browserPath, appFolder = 'dist') {
  const server = await openUniversity(appFolder);
  try {
    const modules = await onSlowPhone(browserPath, async (page) => {
      await page.addInitScript(listModules);
      await page.goto(UNIVERSITY);
      await page.getByText('Choose your access method').waitFor();
      return page.evaluate(() => globalThis.modules);
    });
    const ofFeatures = modules.filter((name) => name.startsWith('App/features/'));
    const ofFrame = modules.length - ofFeatures.length;
    console.log(`modules run at the first screen: ${ofFrame}, and ${ofFeatures.length} of the features' stores`);

    // A feature brings its slices, workflows and names; what it draws comes when it is opened.
    const drawn = ofFeatures.filter((name) => name.endsWith('.tsx'));
    if (drawn.length > 0) console.error(`  too early: ${drawn.join(', ')}`);
    if (ofFrame > FRAME_MODULES) console.error(`  more than the ${FRAME_MODULES} that the first screen needs`);
    if (drawn.length > 0 || ofFrame > FRAME_MODULES) process.exitCode = 1;
  } finally {
    server.kill();
  }
}
