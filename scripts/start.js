/*
 * Hands `scripts/dev.ts` to `runProgram`, and does nothing else itself.
 */
import { runProgram } from './install.js';

runProgram('scripts/dev.ts');
