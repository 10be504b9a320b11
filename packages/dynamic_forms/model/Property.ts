import { map, type Observable, Subject, startWith } from 'rxjs';
import { isEqual } from 'sarvo_bloc';
import type { ValueType } from './ValueType.ts';

/** One named value of an element. */
export abstract class Property<T> {
  readonly type: ValueType<T>;
  /** Grows with each new value. */
  revision = 0;
  #dependents: Set<ExpressionProperty<unknown>> | undefined;
  #changes: Subject<void> | undefined;
  #owner: (() => void) | undefined;

  constructor(type: ValueType<T>) {
    this.type = type;
  }

  abstract get value(): T;

  /** The current value, then each new one. */
  get valueChanged(): Observable<T> {
    this.#changes ??= new Subject();
    return this.#changes.pipe(
      startWith(undefined),
      map(() => this.value),
    );
  }

  /** The value as the back-end reads it; nothing where there is none. */
  get text(): string | undefined {
    const { value } = this;
    return value === undefined ? undefined : this.type.toText(value);
  }

  /** The element that the property belongs to hears of each new value. */
  belongTo(owner: () => void): void {
    this.#owner = owner;
  }

  addDependent(dependent: ExpressionProperty<unknown>): void {
    this.#dependents ??= new Set();
    this.#dependents.add(dependent);
  }

  /** Brings the value up to date with what it depends on. */
  refresh(): void {}

  /** Notes whatever depends on the value, however indirectly, with its revision until now. */
  outdate(outdated: Map<Property<unknown>, number>): void {
    outdated.set(this, this.revision);
    for (const dependent of this.#dependents ?? []) dependent.outdate(outdated);
  }

  tell(): void {
    this.#changes?.next();
    this.#owner?.();
  }
}

export class ImmutableProperty<T> extends Property<T> {
  readonly value: T;

  constructor(type: ValueType<T>, value: T) {
    super(type);
    this.value = value;
  }
}

export class MutableProperty<T> extends Property<T> {
  #value: T;

  constructor(type: ValueType<T>, value: T) {
    super(type);
    this.#value = value;
  }

  get value(): T {
    return this.#value;
  }

  /** Everything that depends on the value is new before anybody hears of the change. */
  setValue(value: T): void {
    if (isEqual(value, this.#value)) return;
    const outdated = new Map<Property<unknown>, number>();
    this.outdate(outdated);
    this.#value = value;
    this.revision++;
    for (const property of outdated.keys()) property.refresh();
    for (const [property, revision] of outdated) {
      if (property.revision !== revision) property.tell();
    }
  }
}

/** A computation bound to the properties that it reads. */
export interface Expression<T> {
  readonly references: ReadonlySet<Property<unknown>>;
  evaluate(): T;
}

type Outcome<T> = { readonly value: T } | { readonly error: unknown };

/**
 * Computed when it is first read, and from then on once for each change of something that it reads.
 * What goes wrong in the computation reaches whoever reads the value, and not who changed another one.
 */
export class ExpressionProperty<T> extends Property<T> {
  readonly source: string;
  readonly #initial: T;
  #expression: Expression<T> | undefined;
  #outcome: Outcome<T> | undefined;
  #isOutdated = false;
  #seen = 0;

  /** `initial` is what the property has without an expression. */
  constructor(type: ValueType<T>, source: string, initial: T) {
    super(type);
    this.source = source;
    this.#initial = initial;
  }

  get value(): T {
    this.refresh();
    this.#outcome ??= this.#compute();
    if ('error' in this.#outcome) throw this.#outcome.error;
    return this.#outcome.value;
  }

  /** Possible once all elements of the form are known. */
  buildExpression(compile: (source: string, type: ValueType<T>) => Expression<T>): void {
    this.#expression = compile(this.source, this.type);
    for (const reference of this.#expression.references) reference.addDependent(this);
  }

  /** For an expression that can't be computed in this app. */
  keepInitial(): void {
    this.#expression = { references: new Set(), evaluate: () => this.#initial };
  }

  override refresh(): void {
    if (!this.#isOutdated) return;
    this.#isOutdated = false;
    const { references } = this.#built;
    if (this.#seen === this.#inputs) for (const reference of references) reference.refresh();
    if (this.#seen === this.#inputs) return;
    const previous = this.#outcome;
    const outcome = this.#compute();
    this.#outcome = outcome;
    if (!isEqual(outcome, previous)) this.revision++;
  }

  override toString(): string {
    return `{ expression: ${this.source}, returnType: ${this.type.name} }`;
  }

  /** Costs nothing as long as nobody has read the value. */
  override outdate(outdated: Map<Property<unknown>, number>): void {
    if (this.#outcome === undefined || this.#isOutdated) return;
    this.#isOutdated = true;
    super.outdate(outdated);
  }

  get #built(): Expression<T> {
    if (this.#expression === undefined) throw new Error(`${this} is read before the form is built`);
    return this.#expression;
  }

  /** Another number whenever something that the expression reads has a new value. */
  get #inputs(): number {
    let sum = 0;
    for (const { revision } of this.#built.references) sum += revision;
    return sum;
  }

  #compute(): Outcome<T> {
    const { evaluate } = this.#built;
    try {
      return { value: evaluate() };
    } catch (error) {
      return { error };
    } finally {
      this.#seen = this.#inputs;
    }
  }
}
