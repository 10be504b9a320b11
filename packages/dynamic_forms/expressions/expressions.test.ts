/*
 * Runs expressions through a real form and checks their values, their types and the moment at
 * which wrong ones fail. compute puts the expression into a property of the root, loads the form
 * and reads that property back, so errors from building and from evaluation both come out of the
 * one call. The last two tables keep these kinds of error apart.
 */
import { expect, test } from 'vitest';
import { loadSample } from '../sample.fixture.ts';

/** Computes a text, with the elements @a and @b within reach. */
function compute(expression: string, property = 'text'): unknown {
  const { find } = loadSample({
    '@name': 'sample',
    id: 'root',
    [property]: { expression },
    child: { '@name': 'sample', id: 'b', text: 'inner', child: { '@name': 'sample', count: 7 } },
    items: [
      {
        '@name': 'sample',
        id: 'a',
        value: 5,
        count: 3,
        rate: 0.1,
        amount: 0.2,
        isDone: true,
        text: 'Hà Nội',
        since: '2024-01-31T10:00:00Z',
        gender: 'male',
      },
    ],
  });
  return find('root').getProperty(property).value;
}

test.each([
  ['1 + 2 * 3 - 4', '3'],
  ['(1 + 2) * 3', '9'],
  ['7 ~/ 2 + 7 % 4', '6'],
  ['-7 ~/ 2', '-3'],
  ['@a.rate + @a.amount', '0.3'],
  ['1 / 3 * 3', '1'],
  ['12345678901234567890123 + 1', '12345678901234567890124'],
  ['--2', '2'],
  ['round(2.5, 0)', '2'],
  ['round(-2.5, 0, "nearestFromZero")', '-3'],
  ['round(2.345, 2, 8)', '2.35'],
  ['round(-2.345, 2, 6)', '-2.34'],
  ['round(1250, -2)', '1200'],
  ['@a.value! + @a.count', '8'],
  ['@b.child.count', '7'],
  ['count(@root.items)', '1'],
  ['length(@a.text)', '6'],
  ['@a.since + duration("P1DT2H")', '2024-02-01T12:00:00.000Z'],
  ['durationInHours(diffDateTime(dateTime("2024-01-30T10:00:00Z"), @a.since))', '24'],
])('%s is %s', (expression, value) => {
  // toString turns the result into text, because a number or a date would be refused by the text
  // property.
  expect(compute(`toString(${expression})`)).toBe(value);
});

test.each([
  ['"Total: " + 5', 'Total: 5'],
  ['1.50 + " %"', '1.5 %'],
  ['@a.value! > 3 ? "more" : @a.value! > 1 ? "some" : "few"', 'more'],
])('%s is the text "%s"', (expression, value) => {
  expect(compute(expression)).toBe(value);
});

// The divisions by zero stand behind operands that already decide, so they would throw if they
// were evaluated. A pattern must cover the whole text: 0 and nine digits match, one digit more
// doesn't.
test.each([
  ['1 == 1.0 && "a" != "b" || false', true],
  ['(1 == 1) == true', true],
  ['false && 1 / 0 > 1', false],
  ['true || 1 % 0 == 1', true],
  ['isNull(@a.note) && isNullOrEmpty(@a.note) && !isEmpty(@a.text)', true],
  ['@a.since < now() && dateTime("2024-01-31T10:00:00Z") == @a.since', true],
  ['matches("0912345678", "0\\d{9}") && !matches("09123456789", "0\\d{9}")', true],
  ['contains("abc", "b") && startsWith("abc", "a") && endsWith("abc", "c")', true],
])('%s is %s', (expression, value) => {
  expect(compute(expression, 'isDone')).toBe(value);
});

test('numbers go into properties of their own type only', () => {
  expect(compute('1 + 2', 'count')).toBe(3);
  // The result is whole, but the decimal operand makes its kind decimal, which is what rate takes.
  expect(compute('1.5 * 2', 'rate')).toBe(3);
  expect(String(compute('0.1 + 0.2', 'amount'))).toBe('0.3');
  expect(() => compute('1 + 2')).toThrow('integer is no value for a property of type text');
  expect(() => compute('1.5', 'count')).toThrow('decimal is no value for a property of type integer');
});

// These fail in the tokens, the grammar, the names or the types. The last row goes far beyond the
// limit of 200 levels and must end in a plain error, not in an overflow of the stack.
test.each([
  ['1 ==', 'Unexpected'],
  ['1 == 1 == true', 'Unexpected "=="'],
  ['"open', 'Unexpected character at 0'],
  ['1 $ 2', 'Unexpected character'],
  ['5.', 'Unexpected'],
  ['@nobody', 'There is no element nobody'],
  ['@a.nothing', "Can't get expressions for nothing"],
  ['@a.count.value', 'count holds no element'],
  ['@a.gender', "Expressions can't read Gender?"],
  ['@a.value + 1', '"+" doesn\'t take (integer?, integer)'],
  ['constructor("x")', 'There is no function "constructor"'],
  ['round(1.5)', '"round" doesn\'t take (decimal)'],
  ['true ? 1 : "a"', 'The branches differ: integer and text'],
  [`${'('.repeat(100_000)}1`, 'nested too deeply'],
])('%.30s is refused while the form is built', (expression, message) => {
  expect(() => compute(expression)).toThrow(message);
});

test.each([
  ['10 % 0', 'Modulo by zero'],
  ['1 / 0.0', 'Division by zero'],
  ['dateTime("soon")', 'Invalid format of date-time string'],
  ['@a.note!', 'missing'],
])('%s fails when it is read', (expression, message) => {
  // With toString around it the expression has the type that the property needs, so what fails is
  // the evaluation itself.
  expect(() => compute(`toString(${expression})`)).toThrow(message);
});
