const typeName = Symbol('typeName');

// Debug texts end up in logs and crash reports.
const secret =
  /^(password|pin|code|token|otp|cvv|secret|entityToVerify|idValue)$|(Password|Pin|Token|Secret|Otp|Cvv)$|([pP]hone|[aA]ccount|[cC]ard)Number$/;

function print(this: object): string {
  const texts = Object.entries(this)
    .filter(([key]) => key !== 'case')
    .map(([key, value]) => `${key}: ${secret.test(key) ? '***' : printValue(value)}`);
  return `${(this as Named)[typeName]}(${texts.join(', ')})`;
}

function printValue(value: unknown): string {
  return Array.isArray(value) ? `[${value.map(printValue).join(', ')}]` : String(value);
}

type Named = { readonly [typeName]: string };

/** An immutable value that prints as `MoneyAmount(value: 5, currency: vnd)`, secrets masked. */
export function record<F extends object>(name: string, fields: F): Readonly<F> {
  const value = Object.defineProperties(
    { ...fields },
    { [typeName]: { value: name }, toString: { value: print } },
  );
  return Object.freeze(value);
}

/** The same value with some fields changed. A field given as `undefined` is emptied, one left out stays. */
export function copyWith<F extends object>(value: F, changes: Partial<F>): F {
  return record((value as Named)[typeName], { ...value, ...changes });
}
