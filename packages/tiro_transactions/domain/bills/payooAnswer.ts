export interface PayooAnswer {
  readonly isPaid: boolean;
  /** There is something to tell the lender. */
  readonly hasOrder: boolean;
}

/** Reads what Payoo says when the customer is done. */
export function readPayooAnswer(text: string): PayooAnswer {
  const { orderId, groupType } = parse(text);
  return { isPaid: groupType === 0 || groupType === 1, hasOrder: orderId !== undefined && orderId !== null };
}

function parse(text: string): { readonly orderId?: unknown; readonly groupType?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
