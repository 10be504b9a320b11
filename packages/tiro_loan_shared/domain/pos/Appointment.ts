import { type CaseOf, union } from 'sarvo_bloc';
import type { DateTime } from 'sarvo_shared_core';
import type { PosSelectionArguments } from 'tiro_domain';
import type { Pos } from './Pos.ts';

/** What the customer visits a shop for: the same from the list of shops to the confirmation. */
export type Visit = Omit<PosSelectionArguments, 'appointmentType' | 'onPosSelected'>;

export const Appointment = union('Appointment', {
  /** Without a time, the customer comes when it suits them. */
  visit: (
    visit: Pick<Visit, 'applicationCode' | 'processType'> & {
      readonly pos: Pos;
      readonly dateTime?: DateTime;
    },
  ) => visit,
  /** The shop calls about a motorbike. */
  call: (call: { readonly pos: Pos; readonly customerFullName: string }) => call,
});
export type Appointment = CaseOf<typeof Appointment>;

/** Whoever is new, or comes for any product, reads the general texts. */
export const hasGeneralTexts = ({
  isUnifiedText,
  isExistingUser,
}: Pick<Visit, 'isUnifiedText' | 'isExistingUser'>): boolean => isUnifiedText || !isExistingUser;
