import { screenRoutesWith } from 'sarvo_core';

/** Writes the routes of screens that need what all products share. `module` is the package object of the market. */
export const productRoutes = (module: string) =>
  screenRoutesWith({
    module,
    register: async () => (await import('../registerProducts.ts')).registerProducts,
  });
