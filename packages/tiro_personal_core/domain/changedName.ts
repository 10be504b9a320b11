import type { NameParts } from './profileChanges.ts';

/** What to save of a name. A part that was there and is emptied goes as an empty text, which removes it. */
export function changedName(current: NameParts, edited: NameParts): NameParts {
  const change = (part: keyof NameParts) => edited[part] || (current[part] === undefined ? undefined : '');
  return { firstName: change('firstName'), middleName: change('middleName'), lastName: change('lastName') };
}
