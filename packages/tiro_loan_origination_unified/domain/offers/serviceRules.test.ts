// @vitest-environment node
import { expect, test } from 'vitest';
import { hasAnswered, questionAbout } from './serviceRules.ts';
import type { VasProduct } from './VasProduct.ts';

/** "+ci" is a selected critical illness insurance; "norvik>ppi" names the service in its place. */
const services = (text: string) =>
  text.split(' ').map((word) => {
    // Without a ">" the second part is undefined, so the service has no fallback.
    const [name = '', fallbackVasId] = word.split('>');
    const type = name.replace('+', '');
    // The id equals the type, so the word after ">" finds the service of that name. The cast is
    // needed because only the properties that the rules read are filled in.
    return { id: type, type, isSelected: name !== type, fallbackVasId } as Partial<VasProduct> as VasProduct;
  });

// Without a selected service nothing has to be agreed to. For "ci" any answer about health will
// do, even false; only undefined holds the offer back.
test.each([
  ['ppi hoco', false, undefined, true],
  ['+ppi ci', false, undefined, false],
  ['+ppi ci', true, undefined, true],
  ['+ci', true, undefined, false],
  ['+ci', true, false, true],
])(
  'with %s (agreed: %s, healthy: %s) the offer can be confirmed: %s',
  (list, vasTerms, ciQuestionsAnswer, can) => {
    expect(hasAnswered(services(list), { vasTerms, ciQuestionsAnswer })).toBe(can);
  },
);

// The first question that applies wins. Poor health matters only if "ci" is selected, so "ci ha"
// goes straight to the health package. An unselected "norvik" ends the search even if its fallback
// is missing or taken, so "bppp" isn't mentioned then.
test.each([
  ['ppi hoco', true, undefined],
  ['+ci ha', false, 'notEligible'],
  ['+ci ha', true, 'healthPackage'],
  ['ci ha', false, 'healthPackage'],
  ['norvik>norviklite norviklite bppp', true, 'smallerService'],
  ['norvik>norviklite +norviklite bppp', true, undefined],
  ['norvik>gone bppp', true, undefined],
  ['norvik bppp', true, undefined],
  ['+norvik>norviklite norviklite bppp', true, 'protectionPlan'],
  ['bppp +extracare', true, undefined],
])(
  'before an offer with %s (healthy: %s) is confirmed, the customer hears about: %s',
  (list, ciQuestionsAnswer, about) => {
    expect(questionAbout(services(list), { vasTerms: true, ciQuestionsAnswer })?.about).toBe(about);
  },
);
