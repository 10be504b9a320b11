import type { KubOs } from './KubOs.ts';
import { platformFacts } from './platformFacts';
import { urlLauncher } from './urlLauncher';

const desktop: readonly KubOs[] = ['macos', 'windows', 'linux'];

export const KubPlatform = {
  os: platformFacts.os,
  /** The browser counts as one. */
  isMobileOS: !desktop.includes(platformFacts.os),

  /** Throws on a text that is no address. */
  async canLaunchUrl(url: string): Promise<boolean> {
    return urlLauncher.canLaunch(new URL(url));
  },

  /** Opens the address in the app that is meant for it. False, and nothing opened, where there is none. */
  async launchUrl(url: string): Promise<boolean> {
    return urlLauncher.launch(new URL(url));
  },
};
