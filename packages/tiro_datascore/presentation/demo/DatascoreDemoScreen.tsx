/*
 * Lets a developer go through a scoring collection by hand, from the consent to the upload. Steps
 * put what they find into one shared object, and later ones read it from there. So the order
 * matters: the template comes before permissions and data, and the data before either upload. The
 * consent and the last trigger date need no earlier step.
 */
import { useRef } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { useL10n } from 'sarvo_l10n';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { Screens } from 'tiro_domain';
import type { CollectionTemplate } from '../../domain/CollectionTemplate.ts';
import { sendScoringData, uploadPaths } from '../../infrastructure/uploads/sendScoringData.ts';
import { L10nTiroDatascore } from '../../l10n/L10nTiroDatascore.ts';
import { scoringOf } from '../../scoring.ts';
import { DemoPage, type DemoStep, successOf } from './DemoPage.tsx';

const eventCode = 'ON_JOURNEY';

/**
 * All optional, as each is there only once its step has succeeded.
 */
interface Found {
  template?: CollectionTemplate;
  permissions?: readonly string[];
  data?: string;
}

/** For developers: a collection, step by step. */
export function DatascoreDemoScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroDatascore);
  const { repository, storage, device, scoring } = scoringOf(di);
  // Held in a ref, so that findings outlast a new render without causing one. The object is
  // changed in place and not replaced, so taking current once is enough.
  const found = useRef<Found>({}).current;
  const steps: readonly DemoStep[] = [
    {
      title: l10n.showConsent,
      async run() {
        const request = { eventCode, requestType: 'firstBOD' } as const;
        // Makes text of whatever the screen closes with, so an agreed consent shows true.
        return `${await navigator.pushTyped(Screens.LegalConsentScreen, { arguments: request })}`;
      },
    },
    {
      title: l10n.getDatasets,
      async run() {
        found.template = successOf(await repository.getTemplateByCode(eventCode));
        return JSON.stringify(found.template);
      },
    },
    {
      title: l10n.getPermissions,
      async run() {
        found.permissions = await device.getRequiredPermissions(earlier(found.template));
        return found.permissions.join(', ');
      },
    },
    {
      title: l10n.requestPermissions,
      async run() {
        await device.askForPermissions(earlier(found.permissions));
        return 'OK';
      },
    },
    {
      title: l10n.datascoreFetchData,
      async run() {
        found.data = await device.collect({ eventCode, template: earlier(found.template) });
        return found.data;
      },
    },
    {
      title: l10n.uploadDataUploadImprove,
      async run() {
        const isInsider = await di.get(ICurrentUserRepository).isInsider();
        // This step goes past scoring and gives no access token, so sendScoringData adds no
        // authorization of its own; any must come from this client.
        const client = di.get(HttpClient, 'tiro_api_zud');
        return sendScoringData(client, uploadPaths.older, { isInsider, data: earlier(found.data) });
      },
    },
    {
      title: l10n.uploadDataWorkmanagerImprove,
      async run() {
        // OK tells only that the call ended without an error, as its answer is not shown.
        await scoring.send(earlier(found.data));
        return 'OK';
      },
    },
    { title: l10n.lastTriggerDate, run: async () => `date = ${(await storage.getLastCheck()) ?? ''}` },
  ];
  return <DemoPage title={l10n.datascoreDemo} steps={steps} />;
}

function earlier<T>(value: T | undefined): T {
  // Only undefined counts as missing: an empty list of permissions passes.
  if (value === undefined) throw new Error('An earlier step comes first');
  return value;
}
