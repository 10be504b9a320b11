/*
 * Parses a message's XML into a form, knowing the standard elements and the inbox's own.
 */
import type { FormElement } from 'dynamic_forms';
import { standardElements } from 'dynamic_forms';
import { XmlFormManager } from 'dynamic_forms/xml';
import { err, ok, type Result } from 'neverthrow';
import { Failure, type Logger } from 'sarvo_shared_core';
import { messageElements } from '../../domain/inbox/messageElements.ts';

/** Makes a form of a message's content. */
export function readMessage(definition: string, logger: Logger): Result<FormElement, Failure<'unexpected'>> {
  try {
    const manager = new XmlFormManager(logger);
    manager.init(definition, [...standardElements, ...messageElements]);
    // If parsing ends without a form, the code falls through to the same failure as after an
    // exception, but logs no warning.
    if (manager.form) return ok(manager.form);
  } catch (error) {
    logger.w('A message of the inbox cannot be read', error);
  }
  return err(Failure('unexpected'));
}
