/*
 * Follows three overlapping journeys and reads the shared tracking properties after each step.
 * They have to mirror the names of the last opened journey that is still open.
 */
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { OpenJourneys } from './OpenJourneys.ts';

test('analytics hear of the journey on top, whichever ends first', () => {
  const properties: GlobalTrackingProperties = { journeyType: 'SCORING' };
  const journeys = new OpenJourneys({ logger: recordingLogger(), trackingProperties: properties });
  const heard = () => [properties.journeyType, properties.contractNumber];

  // The first journey takes over the names already in the properties; later ones start from the
  // defaults.
  const scoring = journeys.open([]);
  expect(heard()).toEqual(['SCORING', undefined]);
  const contract = journeys.open([]);
  journeys.name(contract, { journeyType: 'EXTERNAL_SIGNATURE' });
  expect(heard()).toEqual(['EXTERNAL_SIGNATURE', undefined]);
  const further = journeys.open([]);
  journeys.name(further, { journeyType: 'ACL' });
  // Naming a covered journey is remembered, and heard once those above it are closed.
  journeys.name(contract, { contractNumber: '1' });
  expect(heard()).toEqual(['ACL', undefined]);
  journeys.close(further);
  journeys.close(scoring);
  expect(heard()).toEqual(['EXTERNAL_SIGNATURE', '1']);
  journeys.close(contract);
  expect(properties.journeyType).toBe('TIRO');
});
