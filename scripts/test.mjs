// Everything that has to hold before a change lands. Steps that don't need each other run side by side.
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, relative } from 'node:path';
import { browserBuild, chromium, installPackages, root } from './setup.mjs';

// Has to come first: chromium() may load the test tool from node_modules, and each step calls npx
// with --no-install, which fetches nothing.
installPackages();

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
  FORCE_COLOR: '0',
  CHROMIUM_PATH: await chromium(),
};
const scratch = mkdtempSync(join(tmpdir(), 'campus-app-'));
const results = [];

/** Runs one tool of the project; what it prints is shown when it fails. */
function step(name, args, { cwd = root, moreEnv = {} } = {}) {
  const started = Date.now();
  // A failing tool resolves to false instead of rejecting, so Promise.all still waits for the
  // other steps and the scratch folder gets removed.
  return new Promise((resolve) => {
    const child = spawn('npx', ['--no-install', ...args], { cwd, env: { ...env, ...moreEnv } });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (text) => {
        output += text;
      });
    }
    child.on('close', (status) => {
      // A tool killed by a signal has a null status and so counts as failed.
      const passed = status === 0;
      results.push(passed);
      console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
      if (!passed) console.log(output);
      resolve(passed);
    });
  });
}

/** What the app needs in the generated projects, and no other step would miss. */
const GENERATED = {
  'Info.plist': ['.SceneDelegate', 'NSMicrophoneUsageDescription', 'NSPhotoLibraryAddUsageDescription'],
  'AndroidManifest.xml': ['campus.traces.LauncherActivity', 'RECORD_AUDIO" tools:node="remove"'],
  'MainActivity.kt': ['setIntent(intent)'],
  'proguard-rules.pro': ['RoomDatabase { <init>(); }'],
};

function checkGenerated(project) {
  // The order matters, as the first file with a matching name wins: src/main comes before the
  // wider android/app, so its manifest is taken ahead of one from another build variant.
  const files = ['android/app/src/main', 'android/app', 'ios'].flatMap((folder) =>
    readdirSync(join(project, folder), { recursive: true }).map((file) => join(project, folder, file)),
  );
  const missing = Object.entries(GENERATED).flatMap(([name, texts]) => {
    const file = files.find((path) => basename(path) === name);
    // A file that wasn't generated reads as empty, so each of its texts is reported as lacking.
    const source = file ? readFileSync(file, 'utf8') : '';
    return texts.filter((text) => !source.includes(text)).map((text) => `${name} lacks ${text}`);
  });
  results.push(missing.length === 0);
  console.log([missing.length === 0 ? 'passed  native files' : 'FAILED  native files', ...missing].join('\n'));
}

/** The native projects are made in a copy, so that a developer's own ones stay as they are. */
async function prebuild() {
  const copy = join(scratch, 'project');
  // Matched against the path relative to the root and anchored at its start: "ios/Podfile" is left
  // out, "src/ios/a.ts" is kept.
  const leftOut = /^(node_modules|\.git|dist|android|ios|\.expo|\.preview|test-results)(\/|$)/;
  cpSync(root, copy, { recursive: true, filter: (file) => !leftOut.test(relative(root, file)) });
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
  const isMade = await step('native projects', ['expo', 'prebuild', '--no-install', '--clean'], { cwd: copy });
  // Without the generated folders, readdirSync would throw and end the whole run.
  if (isMade) checkGenerated(copy);
}

async function journeys() {
  const built = await step('browser bundle', browserBuild.args, { moreEnv: browserBuild.env });
  // Skipped journeys add no result: if only the bundle fails, the end reads "6 passed, 1 failed"
  // instead of "8 passed, 0 failed".
  if (built) await step('journeys in the browser', ['playwright', 'test']);
}

await Promise.all([
  step('types', ['tsc', '--noEmit', '-p', '.']),
  step('format and lint', ['biome', 'ci', '--error-on-warnings', '.']),
]);
await Promise.all([
  journeys(),
  step('unit and component tests', ['jest', '--maxWorkers=4', '--testTimeout=20000']),
  step('phone bundles', [
    'expo',
    'export',
    '--platform',
    'android',
    '--platform',
    'ios',
    '--output-dir',
    join(scratch, 'phone'),
  ]),
  prebuild(),
]);
// Only after all steps, since the phone bundles and the project copy live in here. The
// node_modules link is removed, not the folder it points to.
rmSync(scratch, { recursive: true, force: true });

const passed = results.filter(Boolean).length;
console.log(`${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);
