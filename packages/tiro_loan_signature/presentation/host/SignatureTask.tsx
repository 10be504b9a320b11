import { type FormElement, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry, useOnOpened } from 'sarvo_core';
import { WaitingPage } from 'tiro_loan_shared/forms';

/** True: the customer has done it. False: the back-end went on without them. Nothing: they left. */
export type TaskResult = boolean | undefined;

interface SignatureTaskProps extends Pick<ElementProps<FormElement>, 'dispatch'> {
  /** Opens the screens, one after the other. What takes long can ask whether the step `isThere` still. */
  readonly open: (isThere: () => boolean) => Promise<TaskResult>;
  /** Tells the back-end that it is done. */
  readonly done?: FormElementEvent;
}

/** A step that the customer does on screens of its own. Then the signature goes on. */
export function SignatureTask({ dispatch, open, done }: SignatureTaskProps) {
  const { close } = useEntry();
  useOnOpened(async (isThere) => {
    const result = await open(isThere);
    // The next step may be here already, and is not done yet.
    if (!isThere()) return;
    if (result === undefined) {
      close();
      return;
    }
    if (result && done) dispatch(done);
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: true }));
  });
  return <WaitingPage />;
}
