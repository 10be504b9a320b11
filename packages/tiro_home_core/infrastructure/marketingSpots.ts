/*
 * Wraps the native `sas_collector` module as marketing spots, or exports undefined where the app
 * is built without it.
 */
import { requireNativeView, requireOptionalNativeModule } from 'expo';
import { Observable } from 'rxjs';
import type { IMarketingSpots } from '../domain/IMarketingSpots.ts';

type SpotEvent = Readonly<Record<string, string>>;

interface SasCollector {
  addListener(name: 'spot', hear: (event: SpotEvent) => void): { remove(): void };
  registerForMobileMessages(message: { readonly token: string }): Promise<boolean | null>;
  addAppEvent(event: { readonly eventName: string; readonly properties: SpotEvent }): Promise<unknown>;
}

/**
 * The optional variant returns null for a missing module instead of throwing, so importing this
 * stays possible everywhere.
 */
const collector = requireOptionalNativeModule<SasCollector>('sas_collector');

export const marketingSpots: IMarketingSpots | undefined = collector
  ? {
      events: new Observable((subscriber) => {
        // The native listener is added per subscription and removed on unsubscribing, so
        // subscribers must unsubscribe to release it.
        const listener = collector.addListener('spot', (event) => subscriber.next(event));
        return () => listener.remove();
      }),
      SpotView: requireNativeView('spotView'),
      // A null answer counts as not registered.
      registerForMobileMessages: async (token) =>
        (await collector.registerForMobileMessages({ token })) ?? false,
      addAppEvent: async (eventName, properties) =>
        void (await collector.addAppEvent({ eventName, properties })),
    }
  : undefined;
