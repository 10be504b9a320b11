/*
 * Checks how definitions in JSON and XML become elements, and what happens to those that can't be
 * read. Most tests go through a real form manager and look at the finished sample element, so
 * parser nodes, parseForm and the property types are tested together. The XML tests use the parser
 * of the phones, which the mock below puts in place of whatever "./parseXml" would resolve to.
 */
import { expect, test, vi } from 'vitest';
import { loadSample, type Sample, sampleTypes } from '../sample.fixture.ts';
import { XmlFormManager } from '../xml.ts';

// The phones' parser. `e2e/parsers.test.ts` compares the browser's with it.
vi.mock('./parseXml', () => import('./parseXml.ts'));

/**
 * The properties are pasted in as raw JSON text, because JSON.stringify would write 5.0 as 5 and
 * lose the digits of a long decimal, which the table below tells apart.
 */
const readJson = (properties: string) =>
  loadSample(`{ "@name": "sample", "id": "it", ${properties} }`).find('it');

/**
 * Any warning fails the test, so a definition read through this helper has to be entirely known
 * and well named.
 */
function readXml(content: string): Sample {
  const manager = new XmlFormManager({ w: (message) => expect.unreachable(message) });
  manager.init(content, sampleTypes);
  return manager.form as Sample;
}

// Unusable input gives a default of the property's type and no error: "yes" is false, "soon" is
// the start of 1970. The spelling of a number matters, as 5 is refused for a real while 5.0 is
// taken. Optional properties may end up undefined, as with the impossible date 31/02/2024.
test.each<[json: string, property: string, text: string | undefined]>([
  ['"text": "A"', 'text', 'A'],
  ['"text": 5', 'text', ''],
  ['"isDone": "TRUE"', 'isDone', 'true'],
  ['"isDone": "yes"', 'isDone', 'false'],
  ['"isVisible": null', 'isVisible', 'true'],
  ['"count": "12"', 'count', '12'],
  ['"count": 5.0', 'count', '0'],
  ['"value": "many"', 'value', '0'],
  ['"value": 5.5', 'value', undefined],
  ['"rate": 5', 'rate', '0.0'],
  ['"rate": 5.0', 'rate', '5.0'],
  ['"amount": 5', 'amount', '5'],
  ['"amount": 1e99999999', 'amount', '0'],
  ['"amount": 0.10000000000000000001', 'amount', '0.10000000000000000001'],
  ['"since": "2024-01-31 10:00:00"', 'since', '2024-01-31T10:00:00.000'],
  ['"since": "soon"', 'since', '1970-01-01T00:00:00.000Z'],
  ['"birthday": "31/01/2024"', 'birthday', '31/01/2024'],
  ['"birthday": "2024-01-31"', 'birthday', '31/01/2024'],
  ['"birthday": "31/02/2024"', 'birthday', undefined],
  ['"gender": "Gender.MALE"', 'gender', 'Gender.male'],
  ['"gender": "fEmale"', 'gender', 'Gender.female'],
  ['"gender": "SexType.male"', 'gender', 'Gender.male'],
  ['"gender": "other"', 'gender', undefined],
  ['"documents": ["BILL", "letter"]', 'documents', '[DocumentType.bill]'],
])('the JSON %s gives %s the text %s', (json, property, text) => {
  expect(readJson(json).getProperty(property).text).toBe(text);
});

// The count shows the limit of that rule: its own element holds the element b and no text, so the
// attribute's 3 is used and not the 4. The amount is computed from the rate, 0.5 * 3.0 = 1.5. The
// item "a" has the form as its parent, and the form has the sample.
test('XML gives a property in an attribute, or in an element of its own, which wins', () => {
  const sample = readXml(`
    <sample id="it" text="attribute" count="3" rate="0.5" isDone="True">
      <sample.text> <![CDATA[  B & C  ]]> </sample.text>
      <sample.count><b>4</b></sample.count>
      <sample.amount><expression>@it.rate * 3.0</expression></sample.amount>
      <sample.child><!-- one --><sample text="inner"/></sample.child>
      <sample.items><form><sample id="a"/> <formGroup/></form></sample.items>
    </sample>`);
  expect(sample).toMatchObject({ text: 'B & C', count: 3, isDone: true, child: { text: 'inner' } });
  expect(String(sample.amount)).toBe('1.5');
  expect(sample.items).toMatchObject([{ children: [{ id: 'a', parent: { parent: sample } }, {}] }]);
});

test('XML that is broken off is refused', () => {
  expect(() => readXml('<sample><sample.text>')).toThrow();
});

// The type "news" occurs twice but is logged once. The element with the bad identifier "1abc"
// stays in the list and only adds a warning.
test('an unknown element is left out of a list and named once in the log, without what it holds', () => {
  const unknown = { '@name': 'news', pin: '1234' };
  const { find, warnings } = loadSample({
    '@name': 'sample',
    id: 'it',
    items: [unknown, { '@name': 'sample', id: '1abc' }, unknown],
  });
  expect(find('it').items).toMatchObject([{ id: '1abc' }]);
  expect(warnings).toEqual(['Missing parser for element news.', expect.stringContaining("'1abc'")]);
});

// The unknown element takes its id "latest" with it, so both expressions point at nothing.
// Visibility then is true and the list is empty.
test('what depends on an element that was left out has its usual value', () => {
  const expression = '@latest.isDone';
  const { find } = loadSample({
    '@name': 'sample',
    items: [
      { '@name': 'news', id: 'latest' },
      { '@name': 'sample', id: 'it', isVisible: { expression }, items: { expression } },
    ],
  });
  expect(find('it')).toMatchObject({ isVisible: true, items: [] });
});

// An unknown type is fatal here, since it stands as a single child and not in a list. Each
// definition is loaded into the same manager, so the last check proves that none of the failures
// replaced its form.
test('a form that can not be read is refused, and the one before stays', () => {
  const { manager, load } = loadSample({ '@name': 'sample', id: 'first' });
  const refused: [object | string, string][] = [
    [{ '@name': 'sample', child: { '@name': 'news' } }, 'Missing parser for element news.'],
    [{ '@name': 'sample', items: [{}] }, 'An element is missing its name so it cannot be parsed.'],
    [{ '@name': 'sample', text: { expression: '1 +' } }, 'Error parsing expression'],
    ['[]', 'A form must be a JSON object'],
  ];
  for (const [definition, message] of refused) expect(() => load(definition)).toThrow(message);
  expect(manager.form?.id).toBe('first');
});
