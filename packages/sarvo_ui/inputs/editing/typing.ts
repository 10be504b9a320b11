import { Subject } from 'rxjs';

/** Tells of every change that somebody types on a phone, whose system tells nobody of pressed keys. */
export const typing = new Subject<void>();
