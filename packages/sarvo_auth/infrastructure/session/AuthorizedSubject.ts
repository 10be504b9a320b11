import type { Subject } from 'rxjs';
import { token } from 'sarvo_core';

/** Told when a customer comes in or leaves. */
export const AuthorizedSubject = token<Subject<boolean>>('AuthorizedSubject');
