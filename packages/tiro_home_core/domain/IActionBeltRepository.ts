import type { Result } from 'neverthrow';
import type { SignOnStatus } from 'sarvo_shared_core';
import type { ActionBeltFailure, UserActionBeltWidget } from 'tiro_domain';

interface ActionBeltQuery {
  readonly status: SignOnStatus;
  readonly onlyEnabled: boolean;
}

export interface IActionBeltRepository {
  /** Identifiers of actions that the app builds itself. */
  getWidgets(query: ActionBeltQuery): Promise<Result<readonly string[], ActionBeltFailure>>;
  /** Complete actions, their texts in the given language. */
  getActionBeltItems(
    language: string,
    query: ActionBeltQuery,
  ): Promise<Result<readonly UserActionBeltWidget[], ActionBeltFailure>>;
}
