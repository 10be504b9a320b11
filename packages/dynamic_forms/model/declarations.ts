import { Decimal } from 'decimal.js';
import { type DateTime, parseDateTime } from 'sarvo_shared_core/DateTime';
import type { ElementClass, ElementSource, FormElement } from './FormElement.ts';
import { ExpressionProperty, ImmutableProperty, MutableProperty, type Property } from './Property.ts';
import {
  booleanType,
  dateTimeType,
  decimalType,
  elementsType,
  elementType,
  enumerationType,
  integerType,
  listType,
  realType,
  textType,
} from './types.ts';
import { optionalType, type ValueType } from './ValueType.ts';

/** A line in an element's table: how one property is read. */
export interface Declaration<T> {
  read(name: string, owner: FormElement, source: ElementSource | undefined): Property<T>;
}

interface ValueRule<T> {
  readonly type: ValueType<T>;
  /** Where the definition gives nothing. */
  readonly initial: T;
  /** Where it gives a text that says nothing; as `initial` if this is missing. */
  readonly unreadable?: T;
  readonly isSettable?: boolean;
}

interface ValueDeclaration<T> extends Declaration<T>, ValueRule<T> {}

function value<T>(rule: ValueRule<T>): ValueDeclaration<T> {
  const { type, initial, unreadable = initial, isSettable = false } = rule;
  const Kind = isSettable ? MutableProperty<T> : ImmutableProperty<T>;
  return {
    ...rule,
    read(name, _owner, source) {
      const expression = source?.node.expression(name);
      if (expression !== undefined) return new ExpressionProperty(type, expression, initial);
      const json = source?.node.value(name) ?? null;
      const fallback = typeof json === 'string' ? unreadable : initial;
      return new Kind(type, json === null ? initial : (type.read(json) ?? fallback));
    },
  };
}

export const text = value({ type: textType, initial: '' });
export const boolean = value({ type: booleanType, initial: false });
export const integer = value({ type: integerType, initial: 0, unreadable: 0 });
export const real = value({ type: realType, initial: 0, unreadable: 0 });
export const decimal = value({ type: decimalType, initial: new Decimal(0), unreadable: new Decimal(0) });
export const dateTimeAs = (pattern?: string): ValueDeclaration<DateTime> =>
  value({ type: dateTimeType(pattern), initial: parseDateTime('1970-01-01T00:00:00.000Z') });
export const dateTime = dateTimeAs();

/** One of the members, or none. */
export const oneOf = <const M extends string>(name: string, members: readonly M[]) =>
  value<M | undefined>({ type: optionalType(enumerationType(name, members)), initial: undefined });

export const listOf = <const M extends string>(name: string, members: readonly M[]) =>
  value<readonly M[]>({ type: listType(enumerationType(name, members)), initial: [] });

/** The app may change the value, and sends it back. */
export const settable = <T>(declaration: ValueDeclaration<T>) => value({ ...declaration, isSettable: true });

export const optional = <T>(declaration: ValueDeclaration<T>) =>
  value<T | undefined>({ ...declaration, type: optionalType(declaration.type), initial: undefined });

export const withDefault = <T>(declaration: ValueDeclaration<T>, initial: T) =>
  value({ ...declaration, initial, unreadable: initial });

/** What a definition nests in the element is its own for as long as the form lives. */
function nested<T>(
  type: ValueType<T>,
  readNested: (name: string, owner: FormElement, source: ElementSource | undefined) => T,
): Declaration<T> {
  return {
    read(name, owner, source) {
      const expression = source?.node.expression(name);
      if (expression !== undefined) {
        return new ExpressionProperty(type, expression, readNested(name, owner, undefined));
      }
      return new ImmutableProperty(type, readNested(name, owner, source));
    },
  };
}

function readChild<E extends FormElement>(
  Type: ElementClass<E>,
  name: string,
  owner: FormElement,
  source: ElementSource | undefined,
): E | undefined {
  const node = source?.node.child(name);
  const element = node && source?.parse(node, owner);
  return element instanceof Type ? element : undefined;
}

/** One element of the type, or none. `FormElement` stands for any type. */
export const optionalChild = <E extends FormElement>(Type: ElementClass<E>) =>
  nested(elementType<E | undefined>(), (...place) => readChild(Type, ...place));

/** One element of the type. Where the definition has none, all its properties have their defaults. */
export const child = <E extends FormElement>(Type: ElementClass<E>) =>
  nested(elementType<E>(), (...place) => readChild(Type, ...place) ?? new Type());

/** The elements of the type; others are left out. */
export const children = <E extends FormElement>(Type: ElementClass<E>, isContent = false) =>
  nested(elementsType<E>(), (name, owner, source) =>
    (source?.node.children(name, isContent) ?? [])
      .map((node) => source?.parseMember(node, owner))
      .filter((element): element is E => element instanceof Type),
  );

/** The same, for a property whose elements may stand directly in its own. */
export const content = <E extends FormElement>(Type: ElementClass<E>) => children(Type, true);
