export interface PayooAnswer {
  /** Nothing where it can't be read: the bill may be paid. */
  readonly end: 'done' | 'notDone' | undefined;
  /** There is something to tell the lender. */
  readonly hasOrder: boolean;
}

/** Reads what Payoo says when the customer is done. */
export function readPayooAnswer(text: string): PayooAnswer {
  const { orderId, groupType } = parse(text);
  const isPaid = groupType === 0 || groupType === 1;
  const end = isPaid ? 'done' : typeof groupType === 'number' ? 'notDone' : undefined;
  return { end, hasOrder: orderId !== undefined && orderId !== null };
}

function parse(text: string): { readonly orderId?: unknown; readonly groupType?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
