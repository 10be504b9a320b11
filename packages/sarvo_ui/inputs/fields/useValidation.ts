import { useState } from 'react';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';

export interface Validated {
  readonly validationRegExp?: RegExp | undefined;
  readonly helpText?: string;
  readonly isError?: boolean;
}

/** What a field finds wrong with its text by itself. */
type Problem = 'pleaseEnter' | 'inputIsInvalid';

/**
 * A field's error: the owner's, or one that the field found with its pattern. A text is found wrong when
 * the customer leaves the field, and right as soon as it is typed.
 */
export function useValidation(props: Validated) {
  const { validationRegExp, helpText = '', isError = false } = props;
  const [shown, setShown] = useState<{ isError: boolean; problem?: Problem | undefined }>({ isError });

  useOwnerUpdate(props, (previous) => {
    if (helpText !== (previous.helpText ?? '')) setShown((old) => ({ ...old, problem: undefined }));
    if (isError !== (previous.isError ?? false)) setShown((old) => ({ ...old, isError }));
  });

  const isRight = (text: string) => validationRegExp !== undefined && matches(validationRegExp, text);
  return {
    ...shown,
    validate(text: string) {
      if (validationRegExp === undefined) return;
      const problem = text === '' ? 'pleaseEnter' : 'inputIsInvalid';
      setShown(isRight(text) ? { isError } : { isError: true, problem });
    },
    validateTyped(text: string) {
      if (isRight(text)) setShown({ isError: false });
    },
  };
}

/** With the flags "g" and "y" an expression remembers where it stopped, and every other test fails. */
function matches(expression: RegExp, text: string): boolean {
  return new RegExp(expression.source, expression.flags.replace(/[gy]/g, '')).test(text);
}
