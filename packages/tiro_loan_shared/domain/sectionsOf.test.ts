/*
 * Checks that sectionsOf leaves out a nominee, which is drawn as nothing, and keeps an ordinary
 * part.
 */
import { expect, test } from 'vitest';
import { CompletedElement } from './elements/CompletedElement.ts';
import { HealthPackageNominee } from './elements/HealthPackageNominee.ts';
import { sectionsOf } from './sectionsOf.ts';

test('a part that nothing shows does not hold up the application', () => {
  const part = new CompletedElement();
  expect(sectionsOf([new HealthPackageNominee(), part])).toEqual([part]);
});
