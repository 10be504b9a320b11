/*
 * Describes the asynchronous calls that give the native collector its tenant, push channel,
 * customer identity and events. Setting the tenant, shutting down and changing the identity answer
 * with a boolean or null; the others only complete.
 */
import type { Dimensions } from 'sarvo_shared_core';

/** The marketing platform's collector, reached through the app's own native module "sas_collector". */
export interface ISasCollector {
  setTenant(tenant: {
    readonly tagServer: string;
    readonly appId: string;
    readonly tenantId: string;
  }): Promise<boolean | null>;
  shutdown(): Promise<boolean | null>;
  setPushNotificationChannelId(channel: { readonly channelId: string }): Promise<void>;
  attachIdentity(identity: { readonly cuid: string }): Promise<boolean | null>;
  detachIdentity(): Promise<boolean | null>;
  addAppEvent(event: { readonly eventName: string; readonly properties: Dimensions }): Promise<void>;
  addScreenEvent(screen: { readonly screenName: string }): Promise<void>;
}
