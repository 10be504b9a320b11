import type { BrowserContext } from 'playwright-core';

/** The app's build knows this one. That of `npm start 9000` looks beside itself. */
const backEnds = ['http://localhost:4010'];
if (process.env.APP_URL) backEnds.push(`http://localhost:${Number(new URL(process.env.APP_URL).port) + 1}`);

/** Has the app speak to another back-end than the one that it was built for. */
export async function leadToBackEnd(context: BrowserContext, url: string): Promise<void> {
  for (const backEnd of backEnds) {
    await context.route(`${backEnd}/**`, (route) =>
      route.continue({ url: route.request().url().replace(backEnd, url) }),
    );
  }
}
