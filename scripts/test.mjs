/*
 * Installs the packages if needed, then hands the arguments to test.ts.
 */
import { install, run } from './install.mjs';

install();
run('test.ts', ...process.argv.slice(2));
