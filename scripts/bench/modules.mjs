import { onSlowPhone } from './browser.mjs';
import { openUniversity, UNIVERSITY } from './university.mjs';

/** What runs up to the sign-in screen. A higher number needs a reason. */
const FIRST_MODULES = 1015;

const FIRST_TEXT = 'Choose your access method';

/** Runs in the page as it opens: keeps the names of the modules that run until the text is there. */
function listModules(text) {
  const modules = [];
  new MutationObserver((_changes, observer) => {
    if (!document.body?.textContent.includes(text)) return;
    globalThis.modules = [...modules];
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });
  let define;
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set(original) {
      define = (run, name, ...others) =>
        original(
          (...parameters) => {
            modules.push(String(name));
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
      await page.addInitScript(listModules, FIRST_TEXT);
      await page.goto(UNIVERSITY);
      await page.getByText(FIRST_TEXT).waitFor();
      return page.evaluate(() => globalThis.modules);
    });
    console.log(`modules run at the first screen: ${modules.length}`);

    // The notices about documents lie over all tabs; everything else of the features comes after the first screen.
    const early = modules.filter((name) => /^App\/features\/(?!shared\/)/.test(name));
    if (early.length > 0) console.error(`  too early: ${early.join(', ')}`);
    if (modules.length > FIRST_MODULES) console.error(`  more than the ${FIRST_MODULES} that the first screen needs`);
    if (early.length > 0 || modules.length > FIRST_MODULES) process.exitCode = 1;
  } finally {
    server.kill();
  }
}
