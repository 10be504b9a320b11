import type { IUrlLauncher } from './IUrlLauncher.ts';

const pages = ['http:', 'https:'];
/** Handed to another program; the app's own page stays. */
const handedOver = ['mailto:', 'tel:', 'sms:'];

export const urlLauncher: IUrlLauncher = {
  canLaunch: async ({ protocol }) => [...pages, ...handedOver].includes(protocol),
  async launch({ protocol, href }) {
    if (handedOver.includes(protocol)) {
      window.location.assign(href);
      return true;
    }
    if (!pages.includes(protocol)) return false;
    const page = window.open(href, '_blank');
    if (page === null) return false;
    // The other page must not steer this one.
    page.opener = null;
    return true;
  },
};
