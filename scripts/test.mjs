import { install, run } from './install.mjs';

install();
run('test.ts');
