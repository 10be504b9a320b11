/*
 * Translates between what properties hold and what expressions compute with. readProperty brings a
 * property's value into an expression, and fitTo brings the result back into the type of the
 * target property. Both look up the conversion by the kind of the type and refuse an unfit one at
 * once, so evaluation merely has to convert.
 */
import { Decimal } from 'decimal.js';
import type { Property } from '../model/Property.ts';
import type { Kind, ValueType } from '../model/ValueType.ts';
import { Fraction } from './Fraction.ts';
import type { TypedExpression, ValueKind } from './operations.ts';

interface Conversion {
  readonly kind: ValueKind;
  readonly fromProperty: (value: never) => unknown;
  readonly toProperty: (value: never) => unknown;
}

const asItIs = (kind: ValueKind): Conversion => ({
  kind,
  fromProperty: (value) => value,
  toProperty: (value) => value,
});

/** Between the values of properties and those of expressions, where all numbers are exact. */
const conversions: Readonly<Partial<Record<Kind, Conversion>>> = {
  text: asItIs('text'),
  boolean: asItIs('boolean'),
  dateTime: asItIs('dateTime'),
  element: asItIs('element'),
  elements: asItIs('list'),
  integer: {
    kind: 'integer',
    fromProperty: (value: number) => new Fraction(BigInt(value)),
    toProperty: (value: Fraction) => Number(value.truncated()),
  },
  real: {
    kind: 'decimal',
    // toFixed writes no exponent, which Fraction.parse couldn't read: 1e-7 becomes 0.0000001. It
    // starts from the digits that the number prints, so 0.1 is exactly one tenth here.
    fromProperty: (value: number) => Fraction.parse(new Decimal(value).toFixed()),
    toProperty: (value: Fraction) => Number(String(value)),
  },
  decimal: {
    kind: 'decimal',
    fromProperty: (value: Decimal) => Fraction.parse(value.toFixed()),
    toProperty: (value: Fraction) => new Decimal(String(value)),
  },
};

/** A reference: the property's value whenever the expression is evaluated. */
export function readProperty(property: Property<unknown>): TypedExpression {
  const { type } = property;
  const conversion = conversions[type.kind];
  if (conversion === undefined) throw new TypeError(`Expressions can't read ${type.name}`);
  return {
    kind: conversion.kind,
    isOptional: type.isOptional,
    evaluate() {
      const { value } = property;
      // A missing value goes round the conversion, since BigInt(undefined) would throw.
      return value === undefined ? undefined : conversion.fromProperty(value as never);
    },
  };
}

/** The expression as the value of a property. Nothing is converted that could lose something. */
export function fitTo<T>(type: ValueType<T>, { kind, isOptional, evaluate }: TypedExpression): () => T {
  const conversion = conversions[type.kind];
  // A type without a conversion fails here too, as undefined equals no kind. An integer result is
  // refused for a real or decimal property, not widened.
  if (conversion?.kind !== kind || (isOptional && !type.isOptional)) {
    throw new TypeError(`${isOptional ? `${kind}?` : kind} is no value for a property of type ${type.name}`);
  }
  return () => {
    const value = evaluate();
    return (value === undefined ? undefined : conversion.toProperty(value as never)) as T;
  };
}
