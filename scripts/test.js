/*
 * Hands `scripts/check.ts` to `runProgram`, and does nothing else itself.
 */
import { runProgram } from './install.js';

runProgram('scripts/check.ts');
