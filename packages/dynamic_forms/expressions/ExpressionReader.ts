/*
 * Turns the text of an expression into a function that computes its value, by recursive descent
 * over the tokens. The reading methods move one shared position on and return typed nodes, whose
 * evaluate calls those of their operands. Types and references are settled while reading, so a
 * wrong type or an unknown name fails before anything is evaluated. A reader serves for one read:
 * position, depth and references are not reset.
 */
import type { Property } from '../model/Property.ts';
import { readProperty } from './conversions.ts';
import { Fraction } from './Fraction.ts';
import { functions, type Operation, operators, type TypedExpression, type ValueKind } from './operations.ts';
import { type Token, tokenize } from './tokenize.ts';

/** Finds the property that a reference names. */
export type Resolve = (elementId: string, propertyNames: readonly string[]) => Property<unknown>;

/** How tightly the operators of two operands bind, the loosest first. */
const levels = [
  ['==', '!='],
  ['<', '<=', '>', '>='],
  ['+', '-'],
  ['*', '/', '~/', '%'],
];
const levelOf = new Map(levels.flatMap((symbols, level) => symbols.map((symbol) => [symbol, level])));
/**
 * Levels before this one, the comparisons, take one operator at most: "1 == 1 == true" is refused,
 * while "(1 == 1) == true" is read.
 */
const firstThatChains = levels.findIndex((symbols) => symbols.includes('+'));

/** More than forms need, and less than the stack holds. */
const deepest = 200;

const constant = (kind: ValueKind, value: unknown): TypedExpression => ({
  kind,
  isOptional: false,
  evaluate: () => value,
});

/** Reads an expression in one pass, and checks its types on the way. */
export class ExpressionReader {
  /**
   * Filled while reading, and handed on with the compiled expression. A property named twice is
   * held once.
   */
  readonly references = new Set<Property<unknown>>();
  readonly #tokens: readonly Token[];
  readonly #resolve: Resolve;
  #at = 0;
  #depth = 0;

  constructor(source: string, resolve: Resolve) {
    this.#tokens = tokenize(source);
    this.#resolve = resolve;
  }

  read(): TypedExpression {
    const expression = this.#conditional();
    // Without this, text left over after a complete expression would be silently ignored.
    this.#expect('end');
    return expression;
  }

  #conditional(): TypedExpression {
    // Parentheses, arguments and branches all come back through here, so this one count bounds the
    // recursion: 200 levels pass, and the 201st is refused.
    if (++this.#depth > deepest) throw new SyntaxError('The expression is nested too deeply');
    const condition = this.#logical('||', () => this.#logical('&&', () => this.#binary(0)));
    const expression = this.#takes('?') ? this.#branches(condition) : condition;
    this.#depth--;
    return expression;
  }

  #branches(condition: TypedExpression): TypedExpression {
    const isTrue = asBoolean(condition, '?');
    const yes = this.#conditional();
    this.#expect('symbol', ':');
    const no = this.#conditional();
    // The kinds must be equal, with no step from integer to decimal: "true ? 1 : 1.5" is refused.
    if (yes.kind !== no.kind) throw new TypeError(`The branches differ: ${yes.kind} and ${no.kind}`);
    // Which branch runs is known only at evaluation, so the result is optional if either branch
    // is.
    return {
      kind: yes.kind,
      isOptional: yes.isOptional || no.isOptional,
      evaluate: () => (isTrue() ? yes : no).evaluate(),
    };
  }

  /** What decides comes first: the rest is not evaluated. */
  #logical(symbol: '||' | '&&', operand: () => TypedExpression): TypedExpression {
    const first = operand();
    // Without the operator the operand goes back untouched, so it may be of a kind other than
    // boolean.
    if (this.#symbol !== symbol) return first;
    const tests = [asBoolean(first, symbol)];
    // Later operands are read and type-checked even if evaluation will skip them: "false && 1 / 0
    // > 1" is false and never divides, because every stops at the first false.
    while (this.#takes(symbol)) tests.push(asBoolean(operand(), symbol));
    const evaluate =
      symbol === '||' ? () => tests.some((test) => test()) : () => tests.every((test) => test());
    return { kind: 'boolean', isOptional: false, evaluate };
  }

  #binary(level: number): TypedExpression {
    if (level === levels.length) return this.#postfix();
    // Tighter operators are read first, and the loop then joins from the left. In "1 + 2 * 3 - 4"
    // level 2 starts with 1, adds the finished 6 to make 7, and takes off 4 to give 3.
    let left = this.#binary(level + 1);
    while (levelOf.get(this.#symbol) === level) {
      const { text } = this.#take();
      left = apply(text, operators.get(text), [left, this.#binary(level + 1)]);
      if (level < firstThatChains) break;
    }
    return left;
  }

  /** "!" behind a value says that it is there. */
  #postfix(): TypedExpression {
    const operand = this.#unary();
    return this.#takes('!') ? { ...operand, isOptional: false, evaluate: present(operand) } : operand;
  }

  #unary(): TypedExpression {
    const signs: string[] = [];
    while (this.#symbol === '-' || this.#symbol === '!') signs.push(this.#take().text);
    // The signs apply from the one nearest the operand outwards, so "--2" negates twice and gives
    // 2.
    return signs.reduceRight((operand, sign) => apply(sign, operators.get(sign), [operand]), this.#primary());
  }

  #primary(): TypedExpression {
    const { kind, text } = this.#take();
    // The point decides the kind, not the value: 2.0 is a decimal and doesn't fit an integer
    // property.
    if (kind === 'number') return constant(text.includes('.') ? 'decimal' : 'integer', Fraction.parse(text));
    if (kind === 'text') return constant('text', text);
    if (kind === 'name' && this.#takes('(')) return apply(text, functions.get(text), this.#arguments());
    if (kind === 'name' && (text === 'true' || text === 'false')) return constant('boolean', text === 'true');
    if (kind === 'symbol' && text === '@') return this.#reference();
    if (kind === 'symbol' && text === '(') {
      const expression = this.#conditional();
      this.#expect('symbol', ')');
      return expression;
    }
    throw new SyntaxError(`Unexpected "${text}"`);
  }

  #arguments(): readonly TypedExpression[] {
    const values: TypedExpression[] = [];
    // The opening parenthesis is already taken. An empty list ends here, but after a comma another
    // value must follow.
    if (this.#takes(')')) return values;
    do values.push(this.#conditional());
    while (this.#takes(','));
    this.#expect('symbol', ')');
    return values;
  }

  #reference(): TypedExpression {
    const elementId = this.#expect('name');
    const names: string[] = [];
    while (this.#takes('.')) names.push(this.#expect('name'));
    const property = this.#resolve(elementId, names);
    this.references.add(property);
    return readProperty(property);
  }

  get #symbol(): string {
    const token = this.#tokens[this.#at];
    // A quoted "+" is a token of kind text and must not pass for the operator, hence the check of
    // the kind.
    return token?.kind === 'symbol' ? token.text : '';
  }

  #takes(symbol: string): boolean {
    const isThere = this.#symbol === symbol;
    if (isThere) this.#at++;
    return isThere;
  }

  #take(): Token {
    // Past the last token this gives an end token, so callers meet the end as an ordinary mismatch
    // and not as undefined.
    return this.#tokens[this.#at++] ?? { kind: 'end', text: '' };
  }

  #expect(kind: Token['kind'], text?: string): string {
    const token = this.#take();
    if (token.kind === kind && (text === undefined || token.text === text)) return token.text;
    throw new SyntaxError(`Unexpected "${token.text}" in place of ${text ?? kind}`);
  }
}

function asBoolean(operand: TypedExpression, symbol: string): () => boolean {
  // An optional boolean is refused as well: a missing condition must not quietly count as false.
  if (operand.kind !== 'boolean' || operand.isOptional) throw mismatch(symbol, [operand]);
  return () => operand.evaluate() === true;
}

const present =
  ({ evaluate }: TypedExpression) =>
  () => {
    const value = evaluate();
    // Whether the value is there can change with the form, so this is tested at evaluation and not
    // while reading.
    if (value === undefined) throw new TypeError('A value that an expression needs is missing');
    return value;
  };

const mismatch = (name: string, operands: readonly TypedExpression[]) => {
  const types = operands.map(({ kind, isOptional }) => (isOptional ? `${kind}?` : kind));
  return new TypeError(`"${name}" doesn't take (${types.join(', ')})`);
};

/** Binds the operands to the operation that takes them. */
function apply(
  name: string,
  overloads: readonly Operation[] | undefined,
  operands: readonly TypedExpression[],
): TypedExpression {
  if (overloads === undefined) throw new TypeError(`There is no function "${name}"`);
  // The first overload that fits wins, so their order matters where more than one would.
  const operation = overloads.find(({ takes }) => fits(operands, takes));
  if (operation === undefined) throw mismatch(name, operands);
  const { gives, run } = operation;
  // Decides the kind where an operation gives just "number": a single decimal operand makes the
  // result a decimal.
  const isWhole = operands.every(({ kind }) => kind !== 'decimal');
  return {
    kind: gives !== 'number' ? gives : isWhole ? 'integer' : 'decimal',
    isOptional: false,
    // Operands are evaluated anew on each run, so the result follows the present values of the
    // properties.
    evaluate: () => run(...(operands.map(({ evaluate }) => evaluate()) as never[])),
  };
}

function fits(operands: readonly TypedExpression[], takes: Operation['takes']): boolean {
  return (
    operands.length === takes.length &&
    operands.every(({ kind, isOptional }, index) => {
      const taken = takes[index];
      // A type with "?" takes a value that is surely there too, and "any" takes even an optional
      // one.
      if (taken === 'any' || taken === `${kind}?`) return true;
      return !isOptional && (taken === kind || (taken === 'number' && /integer|decimal/.test(kind)));
    })
  );
}
