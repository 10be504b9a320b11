/*
 * Declares the reads of the lists, with a token of the same name to ask for an implementation.
 * Failures arrive as the `unexpected` case of the `Result`, so callers check that before using the
 * list.
 */
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from '../Failure.ts';
import type { EnumerationList } from './Enumeration.ts';

type Enumerations = Promise<Result<EnumerationList, Failure<'unexpected'>>>;

/** Reads the back-end's short lists, anew at each call. */
export interface IEnumerationsRepository {
  getBlogPostsCategories(): Enumerations;
  getCommunicationChannels(): Enumerations;
  getPromosCategories(): Enumerations;
  getFeedbackCategories(): Enumerations;
  getFeedbackFlows(): Enumerations;
  getInboxMessageCategories(): Enumerations;
  getDeeplinkDomainsWhitelist(): Enumerations;
}
export const IEnumerationsRepository = token<IEnumerationsRepository>('IEnumerationsRepository');
