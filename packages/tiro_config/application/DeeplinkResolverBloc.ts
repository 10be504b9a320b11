import { Subscription } from 'rxjs';
import { Bloc, type Handlers, wait } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type {
  ICurrentUserRepository,
  IEnumerationsRepository,
  INewPendingActionsRepository,
} from 'sarvo_shared_core';
import { DeeplinkModel, deeplinkUrl, type IDeeplinkService } from 'tiro_domain';
import type { IDeeplinkDecodeExpandRepository } from '../domain/IDeeplinkDecodeExpandRepository.ts';
import type { UTMCaptureRepository } from '../infrastructure/UTMCaptureRepository.ts';
import {
  DeeplinkResolverEvent,
  type DeeplinkResolverState,
  initialDeeplinkResolverState,
} from './DeeplinkResolverState.ts';

interface DeeplinkResolverBlocOptions {
  readonly links: IDeeplinkService;
  readonly campaigns: Pick<UTMCaptureRepository, 'utmLinkRequest'>;
  readonly currentUser: ICurrentUserRepository;
  readonly enumerations: IEnumerationsRepository;
  readonly qrCodes: IDeeplinkDecodeExpandRepository;
  readonly pendingActions: INewPendingActionsRepository | undefined;
  /** The app's own links begin with it. */
  readonly webBaseUrl: string;
  /** Links of the developers' campaign tests begin with it, and open nothing. */
  readonly testLinkPrefix: string;
}

/** Holds each link until the app may open it, and gives out one a second. */
export class DeeplinkResolverBloc extends Bloc<DeeplinkResolverEvent, DeeplinkResolverState> {
  readonly #options: DeeplinkResolverBlocOptions;
  #isListening = false;
  #pending: DeeplinkModel | undefined;
  readonly #forgotten = new WeakSet<DeeplinkModel>();
  #sources = new Subscription();

  constructor(options: DeeplinkResolverBlocOptions) {
    super(initialDeeplinkResolverState);
    this.#options = options;
  }

  /** The last link that came while no screen could be opened. */
  get pendingDeeplink(): DeeplinkModel | undefined {
    return this.#pending;
  }

  forgetPendingDeeplink(): void {
    this.#pending = undefined;
  }

  /** It opens nothing any more, wherever it waits: it was for a customer who has left. */
  forget(deeplink: DeeplinkModel): void {
    this.#forgotten.add(deeplink);
  }

  protected readonly handlers: Handlers<DeeplinkResolverEvent> = {
    init: () => this.#followSources(),

    isListening: ({ listening }) => {
      this.#isListening = listening;
      if (!listening || !this.#pending) return;
      this.add(DeeplinkResolverEvent.proceed(this.#pending));
      this.#pending = undefined;
    },

    openDeeplink: async ({ deeplink }) => {
      await wait(400);
      this.add(DeeplinkResolverEvent.proceed(deeplink));
    },

    proceed: async ({ deeplink }) => {
      if (this.#forgotten.has(deeplink)) return;
      if (!this.#isListening) {
        this.#pending = deeplink;
        return;
      }
      if (deeplink.hasUtmParams) void this.#options.campaigns.utmLinkRequest(deeplink.utmLinkRequest);
      this.patch({ deeplink });
      await wait(1000);
      this.patch({ deeplink: undefined });
    },

    error: () => {
      this.patch({ isError: true });
      this.patch({ isError: false });
    },
  };

  isCurrentUserAnonymous(): Promise<boolean> {
    return this.#options.currentUser.isCurrentUserAnonymous();
  }

  /** Whether the back-end lists the page's host, or one that it belongs to. */
  async isInAllowedDomain(url: URL): Promise<boolean> {
    // A name before the host only looks like one.
    if (url.protocol !== 'https:' || url.username !== '' || url.password !== '') return false;
    const list = await this.#options.enumerations.getDeeplinkDomainsWhitelist();
    const domains = list.unwrapOr(undefined)?.items?.map(({ key }) => key?.toLowerCase()) ?? [];
    return domains.some((domain) => domain && (url.host === domain || url.host.endsWith(`.${domain}`)));
  }

  /** Has the back-end read from which shop a QR code comes. */
  async sendQRCode(code: string): Promise<void> {
    const { qrCodes } = this.#options;
    const location = (await qrCodes.deeplinkQrExpandV1(code)).unwrapOr('');
    const message = /code=(.*)$/s.exec(location)?.[1];
    if (message !== undefined) void qrCodes.deeplinkQrDecodeV1(message);
  }

  override close(): void {
    this.#sources.unsubscribe();
    super.close();
  }

  #followSources(): void {
    const { links, pendingActions, webBaseUrl } = this.#options;
    this.#sources.unsubscribe();
    this.#sources = new Subscription();
    // The customer has tapped it, and waits.
    this.#sources.add(
      pendingActions?.opening.subscribe((action) =>
        this.add(DeeplinkResolverEvent.proceed(new DeeplinkModel(deeplinkUrl(webBaseUrl, action)))),
      ),
    );
    this.#sources.add(
      links.onDeeplink.subscribe((deeplink) => {
        if (this.#isNew(deeplink)) this.add(DeeplinkResolverEvent.openDeeplink(deeplink));
      }),
    );
    this.#sources.add(links.onError.subscribe((message) => this.add(DeeplinkResolverEvent.error(message))));
  }

  #isNew({ link, decodedLink }: DeeplinkModel): boolean {
    return link !== this.state.deeplink?.link && !decodedLink.includes(this.#options.testLinkPrefix);
  }
}
export const DeeplinkResolverBlocToken = token<DeeplinkResolverBloc>('DeeplinkResolverBloc');
