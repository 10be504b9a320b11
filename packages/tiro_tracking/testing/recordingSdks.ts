import { SasCollector } from 'sas_collector/SasCollector';
import type { ISdks } from '../infrastructure/sdks/ISdks.ts';

type SdkCall = readonly [sdk: string, method: string, ...args: readonly unknown[]];

/** SDKs that keep what they are told. All are ready, and know the installation as "ga-1". */
export function recordingSdks() {
  const calls: SdkCall[] = [];
  const recorder = <T extends object>(sdk: string): T =>
    new Proxy({} as T, {
      get:
        (_, method) =>
        async (...args: unknown[]) => {
          calls.push([sdk, String(method), ...args]);
          return method === 'getClientId' ? 'ga-1' : true;
        },
    });
  const sdks: ISdks = {
    firebase: () => recorder('firebase'),
    ga360: recorder('ga360'),
    sas360: new SasCollector(recorder('sas360')),
    social: recorder('social'),
  };
  return { sdks, calls, recorder };
}
