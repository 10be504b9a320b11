import { ILocationService, type ImeiService, ImeiServiceToken, positionAt } from 'kub_platform';
import { createSignedInApp } from 'sarvo_auth/testing';
import { registerWorkflow } from '../registerWorkflow.ts';

/** A signed-in customer's app with its workflows, on a device that tells where it is. */
export async function createWorkflowApp(options: Parameters<typeof createSignedInApp>[0]) {
  const app = await createSignedInApp(options);
  app.locator.registerSingleton(ILocationService, {
    getLastKnownPosition: async () => positionAt(10.5, 106.25),
  } as ILocationService);
  app.locator.registerSingleton(ImeiServiceToken, {
    getImeis: async () => ['1', '2'],
  } as Partial<ImeiService> as ImeiService);
  registerWorkflow(app.locator);
  return app;
}
