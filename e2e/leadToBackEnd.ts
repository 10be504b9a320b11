import type { BrowserContext } from 'playwright-core';

/** Where the app's release build looks for its back-end. */
const builtInBackEnd = 'http://localhost:4010';

/** Has the app speak to another back-end than the one that it was built for. */
export const leadToBackEnd = (context: BrowserContext, url: string) =>
  context.route(`${builtInBackEnd}/**`, (route) =>
    route.continue({ url: route.request().url().replace(builtInBackEnd, url) }),
  );
