/** More digits than any amount has. What no decimal can write, as a third, ends here. */
const longest = 34;

type Choice = (floor: bigint, isNegative: boolean) => boolean;

const towardsZero: Choice = (_, isNegative) => isNegative;
const fromZero: Choice = (_, isNegative) => !isNegative;
const up: Choice = () => true;
const down: Choice = () => false;

/** Whether to go up from the next lower number: for "nearest" modes in the middle between two, else always. */
const roundingModes: readonly (readonly [name: string, goesUp: Choice])[] = [
  ['nearestEven', (floor) => floor % 2n !== 0n],
  ['nearestOdd', (floor) => floor % 2n === 0n],
  ['nearestFromZero', fromZero],
  ['nearestToZero', towardsZero],
  ['nearestDownward', down],
  ['nearestUpward', up],
  ['towardsZero', towardsZero],
  ['fromZero', fromZero],
  ['up', up],
  ['down', down],
];

/** An exact number: 0.1 + 0.2 is 0.3, and a third times three is one. */
export class Fraction {
  readonly #numerator: bigint;
  readonly #denominator: bigint;

  constructor(numerator: bigint, denominator: bigint = 1n) {
    const sign = denominator < 0n ? -1n : 1n;
    this.#numerator = sign * numerator;
    this.#denominator = sign * denominator;
  }

  /** Digits, with or without a point and a sign. */
  static parse(text: string): Fraction {
    const [whole = '', decimals = ''] = text.split('.');
    return new Fraction(BigInt(whole + decimals), 10n ** BigInt(decimals.length));
  }

  plus(other: Fraction): Fraction {
    return new Fraction(
      this.#numerator * other.#denominator + other.#numerator * this.#denominator,
      this.#denominator * other.#denominator,
    );
  }

  negated(): Fraction {
    return new Fraction(-this.#numerator, this.#denominator);
  }

  minus(other: Fraction): Fraction {
    return this.plus(other.negated());
  }

  times(other: Fraction): Fraction {
    return new Fraction(this.#numerator * other.#numerator, this.#denominator * other.#denominator);
  }

  dividedBy(other: Fraction): Fraction {
    return new Fraction(this.#numerator * other.#denominator, this.#denominator * other.#numerator);
  }

  /** The whole part. */
  truncated(): bigint {
    return this.#numerator / this.#denominator;
  }

  /** Less than 0 if this is the smaller one. */
  compare(other: Fraction): number {
    const difference = this.minus(other).#numerator;
    return difference === 0n ? 0 : difference < 0n ? -1 : 1;
  }

  /** Rounds to that many decimal places, by one of the modes that forms know by name and by number. */
  round(places: number, mode: string | number = 0): Fraction {
    return new Fraction(this.#rounded(places, mode)).dividedBy(powerOfTen(places));
  }

  toString(): string {
    const digits = String(this.#rounded(longest))
      .replace('-', '')
      .padStart(longest + 1, '0');
    const decimals = digits.slice(-longest).replace(/0+$/, '');
    const sign = this.#numerator < 0n ? '-' : '';
    return `${sign}${digits.slice(0, -longest)}${decimals && '.'}${decimals}`;
  }

  /** The number in units of the last place. */
  #rounded(places: number, mode: string | number = 0): bigint {
    const found =
      roundingModes[typeof mode === 'number' ? mode : roundingModes.findIndex(([name]) => name === mode)];
    if (found === undefined) throw new RangeError(`There is no rounding mode ${mode}`);
    const [name, goesUp] = found;
    const isNegative = this.#numerator < 0n;
    const scaled = this.times(powerOfTen(places));
    const whole = scaled.truncated();
    const floor = isNegative && scaled.compare(new Fraction(whole)) !== 0 ? whole - 1n : whole;
    const rest = scaled.minus(new Fraction(floor));
    if (rest.#numerator === 0n) return floor;
    const side = name.startsWith('nearest') ? rest.compare(half) : 0;
    return side > 0 || (side === 0 && goesUp(floor, isNegative)) ? floor + 1n : floor;
  }
}

const half = new Fraction(1n, 2n);

function powerOfTen(exponent: number): Fraction {
  if (Math.abs(exponent) > longest) throw new RangeError(`${exponent} decimal places are too many`);
  const power = 10n ** BigInt(Math.abs(exponent));
  return exponent < 0 ? new Fraction(1n, power) : new Fraction(power);
}
