import { doubleTapMilliseconds } from 'sarvo_core';
import { afterTap } from './afterTap.web.ts';
import type { IUrlLauncher } from './IUrlLauncher.ts';

const pages = ['http:', 'https:'];
/** Handed to another program; the app's own page stays. */
const handedOver = ['mailto:', 'tel:', 'sms:'];

let last = { href: '', openedAt: Number.NEGATIVE_INFINITY };

export const urlLauncher: IUrlLauncher = {
  canLaunch: async ({ protocol }) => [...pages, ...handedOver].includes(protocol),
  async launch({ protocol, href }) {
    if (handedOver.includes(protocol)) {
      window.location.assign(href);
      return true;
    }
    if (!pages.includes(protocol)) return false;
    await afterTap();
    // The second tap of a double one asks for the same page again.
    if (href === last.href && performance.now() - last.openedAt < doubleTapMilliseconds) return true;
    const page = window.open(href, '_blank');
    if (page === null) return false;
    last = { href, openedAt: performance.now() };
    // The other page must not steer this one.
    page.opener = null;
    return true;
  },
};
