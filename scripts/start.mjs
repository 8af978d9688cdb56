// Starts the local university and, pointed at it, the app.
import { installPackages, run } from './setup.mjs';

installPackages();
process.exit(run('npx', ['--no-install', 'tsx', 'sandbox/withApp.ts']) ? 0 : 1);
