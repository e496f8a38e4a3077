import { install, run } from './install.mjs';

install();
run('bench.ts', ...process.argv.slice(2));
