const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const RULES = `
# They are made by their names.
-keep class * extends androidx.room.RoomDatabase { <init>(); }
-keep class * extends androidx.work.InputMerger { <init>(); }
`;

function keepConstructors(android) {
  const file = join(android.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
  const rules = readFileSync(file, 'utf8');
  if (!rules.includes(RULES)) writeFileSync(file, rules + RULES);
  return android;
}

/**
 * The map's library brings Android's work manager, whose database is opened at every launch. Shrinking the release would
 * take its constructor away, and the app would close at once.
 */
module.exports = function withKeptConstructors(config) {
  return withDangerousMod(config, ['android', keepConstructors]);
};
