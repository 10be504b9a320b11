import { type IPermissionsService, type IPlatformService, KubPlatform } from 'kub_platform';
import { navigatorOf, type PackageScreen, type SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { PendingActionType } from 'sarvo_shared_core';
import { type IDeeplinkService, Screens } from 'tiro_domain';
import { DeeplinkModel } from './DeeplinkModel.ts';
import type { DeeplinkQueue } from './DeeplinkQueue.ts';
import { buildDynamicLink } from './dynamicLinks.ts';
import { parseUrl } from './OpenedDeeplink.ts';

interface DeeplinkServiceOptions {
  readonly links: Pick<DeeplinkQueue, 'add'>;
  readonly navigator: SarvoNavigator;
  readonly permissions: IPermissionsService;
  readonly platform: IPlatformService;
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
  readonly #options: DeeplinkServiceOptions;

  constructor(options: DeeplinkServiceOptions) {
    this.#options = options;
  }

  pushDeeplink(link: string): void {
    this.#options.links.add(new DeeplinkModel(link));
  }

  async deeplinkOrLaunch(text: string, linkTitle = ''): Promise<void> {
    const { webBaseUrl, dynamicLinkPrefix, cameraPages } = this.#options;
    const { top } = this.#options.navigator.stack;
    // Links stand in texts that the lock screen leads to, and may be followed from there.
    const navigator = top ? navigatorOf(top, this.#options.navigator) : this.#options.navigator;
    const given = text.trim();
    // The lender's letters name pages of the app by their path alone.
    const link = /^\/[^/\\]/.test(given) ? new URL(given, webBaseUrl).href : given;
    if ([webBaseUrl, dynamicLinkPrefix].some((prefix) => prefix && link.startsWith(prefix))) {
      this.pushDeeplink(link);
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
      await this.#askForCamera(navigator);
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

  async createDynamicLink(path: string): Promise<string> {
    const { webBaseUrl, platform, storeAppId, dynamicLinkPrefix: prefix } = this.#options;
    const link = new URL(path, webBaseUrl).href;
    if (KubPlatform.os === 'web' || !prefix) return link;
    const { packageName } = await platform.getPackageInfo();
    return buildDynamicLink({ prefix, link, packageName, storeAppId });
  }

  async #askForCamera(navigator: SarvoNavigator): Promise<void> {
    const { askForCamera } = await import('./askForCamera.ts');
    await Messages.ready();
    await askForCamera({ ...this.#options, navigator });
  }
}
