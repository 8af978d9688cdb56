import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';

const SLOWDOWN = 4;
const BARE_PAGE =
  '<style>html,body,#root{height:100%;margin:0}#root{display:flex}</style><div id="root"></div><script src="/entry.js"></script>';

/** Gives a page at a phone's size on a processor that is slowed as much as a modest phone is slower than a desktop. */
export async function onSlowPhone(browserPath, measure) {
  const browser = await chromium.launch({ executablePath: browserPath });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    return await measure(page);
  } finally {
    await browser.close();
  }
}

function build(entry) {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const bundle = join(folder, 'entry.js');
  const files = ['--entry-file', `scripts/bench/${entry}`, '--bundle-output', bundle];
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  try {
    execFileSync('npx', ['--no-install', 'expo', 'export:embed', ...options, ...files], {
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1' },
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    return readFileSync(bundle, 'utf8');
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** Opens a page that runs one file of this folder, built like the app. */
export async function openEntry(page, entry) {
  const script = build(entry);
  await page.route('http://bench.localhost/**', (route) =>
    route.request().url().endsWith('.js')
      ? route.fulfill({ contentType: 'text/javascript', body: script })
      : route.fulfill({ contentType: 'text/html', body: BARE_PAGE }),
  );
  await page.goto('http://bench.localhost/');
}
