import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from 'sarvo_shared_core';
import type { PayooAnswer } from './payooAnswer.ts';

export interface IPayooRepository {
  /** Lets the customer pay at Payoo's. Gives nothing when they left without paying. */
  pay(serviceId: string): Promise<Result<PayooAnswer | undefined, Failure<'unexpected'>>>;
}
export const IPayooRepository = token<IPayooRepository>('IPayooRepository');
