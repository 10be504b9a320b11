export { recordingEvents } from './recordingEvents.ts';
export { recordingLogger } from './recordingLogger.ts';
export { settled } from './settled.ts';
export { type TestFlags, testFlags } from './testFlags.ts';
