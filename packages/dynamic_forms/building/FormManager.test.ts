/*
 * Checks how a loaded form passes a changed value on to the expressions that read it, and which
 * changes it refuses. The tests load a small definition, change it through the manager, then
 * compare what subscribers heard or what the properties hold. A subscriber hears the present value
 * at once, so the lists of heard values begin with those from loading.
 */
import { expect, test } from 'vitest';
import { FormElement, getFormElementIterator } from '../index.ts';
import { loadSample } from '../sample.fixture.ts';

const sample = (properties: object) => ({ '@name': 'sample', ...properties });
const computed = (expression: string) => ({ expression });

test('a change reaches whatever depends on it, and nobody hears of half of it', () => {
  // At 100 the fee is 10 and the total 110. At 150 a total computed before the new fee would be
  // 160, so hearing 165 alone shows that the fee came first.
  const { manager, find } = loadSample(
    sample({
      id: 'price',
      value: 100,
      items: [
        sample({ id: 'total', count: computed('@price.value! + @fee.count') }),
        sample({ id: 'fee', count: computed('@price.value! ~/ 10') }),
        sample({ id: 'isBig', isDone: computed('@total.count > 200') }),
      ],
    }),
  );
  const [total, isBig] = [find('total'), find('isBig')];
  const heard: unknown[] = [];
  total.countProperty.valueChanged.subscribe((count) => heard.push(count));
  isBig.isDoneProperty.valueChanged.subscribe((isDone) => heard.push(isDone));
  manager.changeValue({ elementId: 'price', value: 150 });
  // The same value again must not be heard. Nor is isBig heard at 150, since 165 > 200 is still
  // false.
  manager.changeValue({ elementId: 'price', value: 150 });
  manager.changeValue({ elementId: 'price', value: 200 });
  expect(heard).toEqual([110, false, 165, 220, true]);
});

test('each value is computed once, however many ways lead to it', () => {
  const pair = (_: unknown, index: number) => {
    // The text reads both elements of the pair before it, so the ways back to a0 double from pair
    // to pair, up to 2 to the 40th for a40. Following them one by one would not end in useful
    // time, and a pair read half new would give "half changed".
    const text = computed(`@a${index}.text == @b${index}.text ? @a${index}.text : "half changed"`);
    return [sample({ id: `a${index + 1}`, text }), sample({ id: `b${index + 1}`, text })];
  };
  const first = [sample({ id: 'a0', text: 'old' }), sample({ id: 'b0', text: computed('@a0.text') })];
  const items = [...first, ...Array.from({ length: 40 }, pair).flat()];
  const { manager, find } = loadSample(sample({ id: 'root', items }));
  const heard: string[] = [];
  find('a40').textProperty.valueChanged.subscribe((text) => heard.push(text));
  manager.changeValue({ elementId: 'a0', propertyName: 'text', value: 'new' });
  expect(heard).toEqual(['old', 'new']);
});

test('a computation that fails tells whoever reads it, and works again with the next value', () => {
  const { manager, find } = loadSample(
    sample({
      id: 'it',
      value: 2,
      items: [
        sample({ id: 'share', amount: computed('10 / @it.value!'), text: computed('"" + @it.value!') }),
      ],
    }),
  );
  const share = find('share');
  expect(share).toMatchObject({ text: '2' });
  expect(String(share.amount)).toBe('5');
  // Dividing by 0 fails in amount alone: text reads the same value and still becomes 0. The error
  // surfaces where amount is read, not in changeValue.
  manager.changeValue({ elementId: 'it', value: 0 });
  expect(share.text).toBe('0');
  expect(() => share.amount).toThrow('Division by zero');
  manager.changeValue({ elementId: 'it', value: 5 });
  expect(String(share.amount)).toBe('2');
});

test.each<[value: unknown, property: string, isTaken: boolean]>([
  [7, 'value', true],
  [undefined, 'value', true],
  ['7', 'value', false],
  [undefined, 'text', false],
  [['bill'], 'documents', true],
  [['letter'], 'documents', false],
  [9, 'count', false],
])('%s for "%s" is taken: %s', (value, property, isTaken) => {
  const { manager, find, warnings } = loadSample(sample({ id: 'it', value: 1 }));
  // Kept from before the change, because a refused one must leave the value as it was and log one
  // warning.
  const before = find('it').getProperty(property).value;
  manager.changeValue({ elementId: 'it', propertyName: property, value });
  expect(find('it').getProperty(property).value).toEqual(isTaken ? value : before);
  expect(warnings).toHaveLength(isTaken ? 0 : 1);
});

test('elements are met from the last one back, and of two with one identifier the later met changes', () => {
  const { manager, warnings } = loadSample(
    sample({
      id: 'root',
      child: sample({ id: 'c' }),
      items: [sample({ id: 'a', note: 'first' }), sample({ id: 'b' }), sample({ id: 'a', note: 'last' })],
    }),
  );
  const form = manager.form as FormElement;
  const ids = [...getFormElementIterator(FormElement, form)].map(({ id }) => id);
  // The items come in reverse and then the child, so the "a" with the note "first" is met last and
  // takes the other's place in the map.
  expect(ids).toEqual(['root', 'a', 'b', 'a', 'c']);
  expect(manager.formElementMap.get('a')).toMatchObject({ note: 'first' });
  expect(warnings).toHaveLength(1);
});
