import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { DataScoreArguments } from 'tiro_domain';
import { consentToAskFor } from '../domain/CollectionTemplate.ts';
import { entryPoints } from '../domain/entryPoints.ts';
import type { DatascoreStorage } from '../infrastructure/DatascoreStorage.ts';
import type { DataScoreRepository } from '../infrastructure/dataScoreRepository.ts';
import type { DeviceScoring } from './DeviceScoring.ts';

export interface DataScoreState {
  readonly step: 'loading' | 'failed' | 'asking' | 'saving' | 'finished';
  /** What the customer is to agree to, as HTML. */
  readonly consent: string;
  readonly checkBoxIsAgree: boolean;
}

export const DataScoreEvent = union('DataScoreEvent', {
  /** The screen opens, or tries again. */
  init: () => ({}),
  checkBoxConsent: (isAgree: boolean) => ({ isAgree }),
  agreeClicked: () => ({}),
});
export type DataScoreEvent = CaseOf<typeof DataScoreEvent>;

interface DataScoreServices {
  readonly repository: Pick<
    DataScoreRepository,
    'getTemplate' | 'getConsent' | 'isConsentMissing' | 'postConsent'
  >;
  readonly storage: Pick<DatascoreStorage, 'isFirstStart' | 'completeLegalConsent'>;
  readonly scoring: Pick<DeviceScoring, 'lookAfterConsent'>;
  /** The app's own text, where it takes the place of the back-end's. */
  readonly loadNotice: (() => Promise<string>) | undefined;
  readonly trackShown: () => void;
}

/** Asks for the consent where it is missing, and goes on to what it allows. */
export class DataScoreBloc extends Bloc<DataScoreEvent, DataScoreState> {
  readonly #request: DataScoreArguments;
  readonly #services: DataScoreServices;
  protected override readonly ignoredWhilePending = ['init', 'agreeClicked'] as const;

  constructor(request: DataScoreArguments, services: DataScoreServices) {
    super(record('DataScoreState', { step: 'loading', consent: '', checkBoxIsAgree: false }));
    this.#request = request;
    this.#services = services;
  }

  protected readonly handlers: Handlers<DataScoreEvent> = {
    init: async () => {
      this.patch({ step: 'loading' });
      const isMissing = await this.#isConsentMissing();
      if (isMissing === false) return this.#finish(true);
      const consent = isMissing && (await this.#loadConsent());
      // Nobody is to agree to what can't be read.
      if (!consent) return this.patch({ step: 'failed' });
      this.#services.trackShown();
      this.patch({ step: 'asking', consent });
    },

    checkBoxConsent: ({ isAgree }) => this.patch({ checkBoxIsAgree: isAgree }),

    agreeClicked: async () => {
      const { step, checkBoxIsAgree } = this.state;
      if (step !== 'asking' || !checkBoxIsAgree) return;
      this.patch({ step: 'saving' });
      const { repository, storage } = this.#services;
      const answer = await repository.postConsent(entryPoints[this.#request.requestType]);
      // Who could not be heard is asked again another time.
      this.#finish(answer.isOk());
      await storage.completeLegalConsent();
    },
  };

  /** Nothing where the back-end could not say. */
  async #isConsentMissing(): Promise<boolean | undefined> {
    const { storage, repository } = this.#services;
    if (await storage.isFirstStart()) return true;
    return (await repository.isConsentMissing(entryPoints[this.#request.requestType])).unwrapOr(undefined);
  }

  async #loadConsent(): Promise<string | undefined> {
    const { repository, loadNotice } = this.#services;
    if (loadNotice) return loadNotice().catch(() => undefined);
    const template = (await repository.getTemplate(this.#request.eventCode)).unwrapOr(undefined);
    if (template === undefined) return undefined;
    return (await repository.getConsent(consentToAskFor(template))).unwrapOr(undefined)?.content;
  }

  /** The customer goes on at once, whatever is still to be collected. */
  #finish(isAllowed: boolean): void {
    this.patch({ step: 'finished' });
    const { eventCode, requestType } = this.#request;
    if (isAllowed) void this.#services.scoring.lookAfterConsent(eventCode, requestType);
  }
}
