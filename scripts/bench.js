/*
 * Starts the benchmark by handing `bench/run.ts` to `runProgram`.
 */
import { runProgram } from './install.js';

runProgram('bench/run.ts');
