/*
 * Looks up the native crash reporter once, at import; null without one.
 */
import { requireOptionalNativeModule } from 'expo';
import type { ICrashReporter } from './ICrashReporter.ts';

export const crashReporter = requireOptionalNativeModule<ICrashReporter>('KubCrashReporter');
