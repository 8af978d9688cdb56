import { execFileSync } from 'node:child_process';

// A phone build leaves a module out without a word when its sources aren't where it looks for them.
test.each(['android', 'apple'])(
  'the native code of our own is linked on %s',
  (platform) => {
    const linked = execFileSync(
      'npx',
      ['--no-install', 'expo-modules-autolinking', 'resolve', '--platform', platform],
      {
        encoding: 'utf8',
      },
    );
    expect(linked).toContain('TracesModule');
  },
  30_000,
);
