/*
 * Looks through the routes of all the module's packages for one that fits each entry of Screens.
 */
import { Screens } from 'tiro_domain';
import { expect, test } from 'vitest';
import { tiroProdModule } from '../markets/vn.ts';

test('whatever a card, a pending action or a link opens has a page', () => {
  const routes = tiroProdModule.childPackages.flatMap((child) => child.routes);
  const missing = Object.values(Screens).filter(
    (wanted) =>
      !routes.some(({ module, type }) => type === wanted.screen && module.startsWith(wanted.package)),
  );
  // Compared as a list of names, so that a failure tells which screens have no route.
  expect(missing.map((wanted) => `${wanted.package} ${wanted.screen}`)).toEqual([]);
});
