/*
 * Installs the packages if needed, then starts dev.ts with the arguments.
 */
import { install, run } from './install.mjs';

install();
run('dev.ts', ...process.argv.slice(2));
