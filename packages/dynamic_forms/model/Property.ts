import { map, type Observable, Subject, startWith } from 'rxjs';
import { isEqual } from 'sarvo_bloc';
import { settle, tellWhenSettled } from './settle.ts';
import type { ValueType } from './ValueType.ts';

/** One named value of an element. */
export abstract class Property<T> {
  readonly type: ValueType<T>;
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

  /** From now on the dependent is computed again whenever this value changes. */
  addDependent(dependent: ExpressionProperty<unknown>): void {
    this.#dependents ??= new Set();
    this.#dependents.add(dependent);
  }

  tell(): void {
    this.#changes?.next();
    this.#owner?.();
  }

  protected changed(): void {
    settle(() => {
      tellWhenSettled(this);
      for (const dependent of this.#dependents ?? []) dependent.evaluate();
    });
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

  /** Everything that depends on the value is new when this returns. */
  setValue(value: T): void {
    if (isEqual(value, this.#value)) return;
    this.#value = value;
    this.changed();
  }
}

/** A computation bound to the properties that it reads. */
export interface Expression<T> {
  readonly references: Iterable<Property<unknown>>;
  evaluate(): T;
}

type Outcome<T> = { readonly value: T } | { readonly error: unknown };

/**
 * Computed when it is first read, and from then on whenever something that it reads has changed.
 * What goes wrong in the computation reaches whoever reads the value, and not who changed another one.
 */
export class ExpressionProperty<T> extends Property<T> {
  readonly source: string;
  #expression: Expression<T> | undefined;
  #outcome: Outcome<T> | undefined;

  constructor(type: ValueType<T>, source: string) {
    super(type);
    this.source = source;
  }

  get value(): T {
    this.#outcome ??= this.#compute();
    if ('error' in this.#outcome) throw this.#outcome.error;
    return this.#outcome.value;
  }

  /** Possible once all elements of the form are known. */
  buildExpression(compile: (source: string, type: ValueType<T>) => Expression<T>): void {
    this.#expression = compile(this.source, this.type);
    for (const reference of this.#expression.references) reference.addDependent(this);
  }

  /** Costs nothing as long as nobody has read the value. */
  evaluate(): void {
    if (this.#outcome === undefined) return;
    const outcome = this.#compute();
    const isStillWrong = 'error' in outcome && 'error' in this.#outcome;
    if (isStillWrong || isEqual(outcome, this.#outcome)) return;
    this.#outcome = outcome;
    this.changed();
  }

  override toString(): string {
    return `{ expression: ${this.source}, returnType: ${this.type.name} }`;
  }

  #compute(): Outcome<T> {
    if (this.#expression === undefined) throw new Error(`${this} is read before the form is built`);
    try {
      return { value: this.#expression.evaluate() };
    } catch (error) {
      return { error };
    }
  }
}
