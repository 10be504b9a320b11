import { randomUuid } from 'kub_platform';
import type { CollectionOrder } from '../../domain/IScoringDevice.ts';

/** What devices without a collector tell: that their owner has agreed, and nothing else. */
export const plainRecord = ({ eventCode, template }: CollectionOrder): string =>
  JSON.stringify({
    version: 2,
    requestId: randomUuid(),
    entityName: 'CLIENT',
    eventName: eventCode,
    templateId: template?.id ?? 'templateId',
    timestamp: Date.now(),
    batchId: '1',
    sourceName: 'DATASCORE',
    sourceValue: {},
    // The back-end knows two platforms, and this is the one without a collector.
    platform: 'IOS',
    identifications: [],
  });
