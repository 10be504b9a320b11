/*
 * Hands a call to the native module `TrueIdCall`. It is configured and given its language before
 * the call starts, and the promise of `startCall` gives the closing number.
 */
import { NativeModules } from 'react-native';
import type { StartVideoCall } from './VideoCall.ts';

interface VideoCallPlugin {
  configure(options: object): void;
  setLanguage(options: object): void;
  startCall(call: object): Promise<number>;
}

/** A build without the SDK fails. */
export const startVideoCall: StartVideoCall = async ({ config, language, userId, metaData }) => {
  // Undefined where the module isn't built in, whence the check.
  const plugin = NativeModules.TrueIdCall as VideoCallPlugin | undefined;
  if (!plugin) throw new Error('This build has no SDK for video calls');
  plugin.configure({ config });
  plugin.setLanguage({ language });
  return plugin.startCall({ userId, queueId: '', requestType: 'VideoKYC', metaData, ekycRequestId: '' });
};
