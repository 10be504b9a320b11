import type { Page } from 'playwright-core';

/** Another tab comes before this one, or makes room for it. */
export const setInFront = (page: Page, isInFront: boolean) =>
  page.evaluate(
    (visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isInFront ? 'visible' : 'hidden',
  );
