export type Tap = Pick<MouseEvent, 'timeStamp' | 'clientX' | 'clientY'>;

/** Where and when the customer tapped, as browsers tell it. */
let last: Tap = { timeStamp: Number.NEGATIVE_INFINITY, clientX: 0, clientY: 0 };

export const lastTap = (): Tap => last;

export function noteTap({ timeStamp, clientX, clientY }: Tap): void {
  last = { timeStamp, clientX, clientY };
}
