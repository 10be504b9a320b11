import { openHome, openHomeOf } from './openHome.ts';

interface CameraOptions {
  readonly isAllowed?: boolean;
  /** Of the customer before the camera, else a guest. */
  readonly situation?: string;
}

/** The cameras without a journey around them: by the developers' menu, which a swipe across the top opens. */
export async function openCameras({ isAllowed = true, situation }: CameraOptions = {}) {
  const options: Parameters<typeof openHome>[0] = {
    prepare: async ({ context, control }) => {
      if (isAllowed) await context.grantPermissions(['camera']);
      await control('PUT', 'flags/f_811_profile_development_menu', { enabled: true });
    },
  };
  const app = await (situation === undefined ? openHome(options) : openHomeOf(situation, options));
  const { mouse } = app.page;
  await mouse.move(30, 40);
  await mouse.down();
  await mouse.move(350, 40, { steps: 5 });
  await mouse.up();
  await app.page.getByText('Innovatrics Demo').click();
  return app;
}
