/*
 * Offers the two credolab collections as separate steps of a demo page. Each result goes through
 * successOf, and neither step hands anything to the other.
 */
import { useSarvoCore } from 'sarvo_core';
import { scoringOf } from '../../scoring.ts';
import { DemoPage, successOf } from './DemoPage.tsx';

/** For developers: what the device-risk SDK finds, step by step. */
export function CredolabDemoScreen() {
  const { credolab } = scoringOf(useSarvoCore().di);
  const steps = [
    { title: 'Collect Data Credolab', run: async () => successOf(await credolab.executeCredolab()) },
    { title: 'Collect Data Iovation', run: async () => successOf(await credolab.executeIovation()) },
  ];
  return <DemoPage title="Credolab Demo" steps={steps} />;
}
