/*
 * Starts the native screens for mandates and turns the event they answer with into a boolean: true
 * for success, false for failure.
 */
import { NativeEventEmitter, NativeModules } from 'react-native';
import type { SarvoCore } from 'sarvo_core';
import type { BankVisit } from '../../application/mandate/setUpMandate.ts';

interface MandatePlugin {
  addListener(event: string): void;
  removeListeners(count: number): void;
  start(visit: BankVisit): Promise<unknown>;
}

/** Opens the screens of the SDK for mandates. A build without it fails. */
export async function visitBank(_: SarvoCore, visit: BankVisit): Promise<boolean> {
  const plugin = NativeModules['tiro.qz/paynimo'] as MandatePlugin | undefined;
  if (!plugin) throw new Error('This build has no SDK for mandates');
  const calls = new NativeEventEmitter(plugin);
  const subscriptions: { remove(): void }[] = [];
  try {
    return await new Promise<boolean>((resolve, reject) => {
      // Listening begins before start, so that an early answer is not missed.
      subscriptions.push(
        calls.addListener('successFromPaynimo', () => resolve(true)),
        calls.addListener('failureFromPaynimo', () => resolve(false)),
      );
      // Only a failing start settles the promise; when start fulfils, the wait for an event goes
      // on.
      plugin.start(visit).catch(reject);
    });
  } finally {
    // Left in place, the listeners would outlive the visit.
    for (const subscription of subscriptions) subscription.remove();
  }
}
