import type { BrowserContext } from 'playwright-core';

/** The app's build knows the first. That of `npm start 9000` looks beside itself; benches compare several. */
const apps: readonly string[] = process.env.APP_URL?.split(' ') ?? [];
const backEnds = [4010, ...apps.map((url) => Number(new URL(url).port) + 1)].map(
  (port) => `http://localhost:${port}`,
);

/** Has the app speak to another back-end than the one that it was built for. */
export async function leadToBackEnd(context: BrowserContext, url: string): Promise<void> {
  for (const backEnd of backEnds) {
    await context.route(`${backEnd}/**`, (route) =>
      route.continue({ url: route.request().url().replace(backEnd, url) }),
    );
  }
}
