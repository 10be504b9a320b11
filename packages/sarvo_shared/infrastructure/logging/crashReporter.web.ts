/*
 * The browser's crash reporter is always null, so `createLogger` adds no crash output.
 */
import type { ICrashReporter } from './ICrashReporter.ts';

export const crashReporter: ICrashReporter | null = null;
