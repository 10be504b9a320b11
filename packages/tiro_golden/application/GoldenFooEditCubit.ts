/*
 * Holds a record while it is edited, and lets valid input alone into its model. The enter methods
 * check and merge single fields, and `submit` checks the whole before handing it to the
 * repository.
 */
import type { Decimal } from 'decimal.js';
import { Cubit, copyWith, record } from 'sarvo_bloc';
import { now } from 'sarvo_shared_core';
import type { Temporal } from 'temporal-polyfill';
import { type GoldenFoo, isPhoneNumber } from '../domain/GoldenFoo.ts';
import type { GoldenFooRepository } from '../infrastructure/goldenFooRepository.ts';

interface GoldenFooEditState {
  /** What is valid of what was entered. */
  readonly model: GoldenFoo;
  readonly phoneNumberError: boolean;
  readonly isSubmitting: boolean;
}

/** The record as it is changed. */
export class GoldenFooEditCubit extends Cubit<GoldenFooEditState> {
  readonly #repository: Pick<GoldenFooRepository, 'setFooModel'>;

  constructor(model: GoldenFoo, repository: Pick<GoldenFooRepository, 'setFooModel'>) {
    super(record('GoldenFooEditState', { model, phoneNumberError: false, isSubmitting: false }));
    this.#repository = repository;
  }

  enterPhoneNumber(phoneNumber: string): void {
    // A wrong number does not touch the model, which keeps its last valid one. That is why
    // `submit` looks at the error flag as well as at the model.
    const isValid = isPhoneNumber(phoneNumber);
    this.patch({ phoneNumberError: phoneNumber !== '' && !isValid });
    if (isValid) this.#change({ phoneNumber });
  }

  enterAmount(amount: Decimal): void {
    this.#change({ amount });
  }

  /** Gives whether the day is far enough away to be taken. */
  enterDate(date: Temporal.PlainDate): boolean {
    // `until` counts in days by default, so 40 days ahead gives 40 and not a month and some days.
    const days = now().toPlainDate().until(date).days;
    if (days >= 3) this.#change({ dateTime: date.toPlainDateTime() });
    return days >= 3;
  }

  async submit(): Promise<'invalid' | 'failed' | 'submitted' | undefined> {
    const { model, phoneNumberError, isSubmitting } = this.state;
    // A second call during a save sends nothing and gives undefined, apart from the three real
    // outcomes.
    if (isSubmitting) return undefined;
    if (phoneNumberError || !isPhoneNumber(model.phoneNumber ?? '') || !model.dateTime) return 'invalid';
    // The callback returns an empty object, so the outcome gets out through this variable.
    let isStored = false;
    await this.during('isSubmitting', async () => {
      isStored = (await this.#repository.setFooModel(model)).isOk();
      return {};
    });
    return isStored ? 'submitted' : 'failed';
  }

  #change(changes: Partial<GoldenFoo>): void {
    this.patch({ model: copyWith(this.state.model, changes) });
  }
}
