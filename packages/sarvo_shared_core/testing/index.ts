export { recordingEvents } from './recordingEvents.ts';
export { recordingLogger } from './recordingLogger.ts';
export { settled } from './settled.ts';
export { testFlags } from './testFlags.ts';
