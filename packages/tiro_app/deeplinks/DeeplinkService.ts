import { type IPermissionsService, type IPlatformService, KubPlatform } from 'kub_platform';
import { Subject } from 'rxjs';
import type { PackageScreen, SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { EventTrackingService, IAppsflyerService, Logger, PendingActionType } from 'sarvo_shared_core';
import { type DeeplinkResolverBloc, DeeplinkResolverEvent } from 'tiro_config';
import { DeeplinkModel, type IDeeplinkService, Screens } from 'tiro_domain';
import { buildDynamicLink, readDynamicLink } from './dynamicLinks.ts';
import type { IPlatformLinks } from './IPlatformLinks.ts';
import { parseUrl } from './OpenedLink.ts';

interface DeeplinkServiceOptions {
  readonly links: IPlatformLinks;
  readonly attribution: IAppsflyerService | undefined;
  readonly analytics: EventTrackingService | undefined;
  readonly resolver: () => DeeplinkResolverBloc;
  readonly navigator: SarvoNavigator;
  readonly permissions: IPermissionsService;
  readonly platform: IPlatformService;
  readonly logger: Logger;
  readonly storeAppId: string;
  readonly webBaseUrl: string;
  /** Empty where the lender has none. */
  readonly dynamicLinkPrefix: string;
  /** Pages that begin with one of these use the camera. */
  readonly cameraPages: readonly string[];
}

/** What most customers are reminded of. */
const actionScreens: Partial<Record<PendingActionType, PackageScreen>> = {
  loanApplication: Screens.GetLoanWizard,
  loanPending: Screens.GetLoanWizard,
  limitedOffer: Screens.GetLoanWizard,
  offerScoring: Screens.GetLoanWizard,
  takeSelfie: Screens.GetLoanWizard,
  signContract: Screens.LoanSignatureScreen,
};

export class DeeplinkService implements IDeeplinkService {
  readonly onDeeplink = new Subject<DeeplinkModel>();
  readonly onError = new Subject<string | undefined>();
  readonly #options: DeeplinkServiceOptions;

  constructor(options: DeeplinkServiceOptions) {
    this.#options = options;
  }

  async init(): Promise<void> {
    const { links, attribution, logger } = this.#options;
    links.received.subscribe((link) => this.#onPlatformLink(link));
    attribution?.setDeeplinkHandler((link) => this.pushDeeplink(new DeeplinkModel(link)));
    try {
      this.#onPlatformLink((await links.getInitialLink()) ?? '');
    } catch (error) {
      // The app starts without the link.
      logger.e('The link that started the app cannot be read', error);
    }
  }

  pushDeeplink(deeplink: DeeplinkModel): void {
    this.onDeeplink.next(deeplink);
  }

  async deeplinkOrLaunch(text: string, linkTitle = ''): Promise<void> {
    const { webBaseUrl, dynamicLinkPrefix, cameraPages, resolver, navigator } = this.#options;
    const given = text.trim();
    // The lender's letters name pages of the app by their path alone.
    const link = /^\/[^/\\]/.test(given) ? new URL(given, webBaseUrl).href : given;
    if ([webBaseUrl, dynamicLinkPrefix].some((prefix) => prefix && link.startsWith(prefix))) {
      resolver().add(DeeplinkResolverEvent.proceed(new DeeplinkModel(link)));
      return;
    }
    const scheme = parseUrl(link)?.protocol ?? '';
    // Calls and mails are for the device's own apps. What else is no page opens nothing.
    if (scheme === 'tel:' || scheme === 'mailto:') await KubPlatform.launchUrl(link);
    if (scheme !== 'http:' && scheme !== 'https:') return;
    // The browser has tabs for other pages. It may refuse one that opens by itself.
    if (KubPlatform.os === 'web' && (await KubPlatform.launchUrl(link))) return;
    if (cameraPages.some((page) => link.startsWith(page))) {
      // Its web view has no camera.
      if (KubPlatform.os === 'ios') {
        await KubPlatform.launchUrl(link);
        return;
      }
      await this.#askForCamera();
    }
    await navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { title: linkTitle, url: link, showNavigationBar: true, showMenu: false },
    });
  }

  async prepare(action: PendingActionType): Promise<void> {
    const screen = actionScreens[action];
    // Failing, they load with the tap.
    await Promise.allSettled([import('./openLink.ts'), screen && this.#options.navigator.prepare(screen)]);
  }

  createDeeplink(path: string): string {
    return new URL(path, this.#options.webBaseUrl).href;
  }

  async createDynamicLink(path: string): Promise<string> {
    const link = this.createDeeplink(path);
    const { platform, storeAppId, dynamicLinkPrefix: prefix } = this.#options;
    if (KubPlatform.os === 'web' || !prefix) return link;
    const { packageName } = await platform.getPackageInfo();
    return buildDynamicLink({ prefix, link, packageName, storeAppId });
  }

  /** Other links are the shell's. */
  #onPlatformLink(received: string): void {
    const { dynamicLinkPrefix: prefix } = this.#options;
    if (!prefix || !received.startsWith(prefix)) return;
    const link = readDynamicLink(received);
    if (link === undefined) {
      this.onError.next(received);
      return;
    }
    this.#options.analytics?.trackCampaignFromUrl(link);
    this.pushDeeplink(new DeeplinkModel(link));
  }

  async #askForCamera(): Promise<void> {
    const { askForCamera } = await import('./askForCamera.ts');
    await Messages.ready();
    await askForCamera(this.#options);
  }
}
