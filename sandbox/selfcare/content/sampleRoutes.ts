/*
 * Serves a small sample API of foos and their orders, with a separate list for each customer.
 * Routes read and change the arrays from foosOf and ordersOf in place, so they rely on getting the
 * same array again at the next call.
 */
import { GoldenFooApi, type GoldenFooDto, type GoldenOrderDto } from 'selfcareapi/goldenFoos';
import { refusal } from '../../replies.ts';
import type { Caller } from '../Caller.ts';
import { pageOf } from '../paging.ts';
import { perCustomer } from '../perCustomer.ts';
import { serveApi } from '../serveApi.ts';
import { exactly, onDay } from '../values.ts';

/**
 * Starts with three foos; the second has id "2", a date 20 days ahead and an amount of 2,000,000.
 */
const foosOf = perCustomer(({ world }): GoldenFooDto[] =>
  [1, 2, 3].map((number) => ({
    id: String(number),
    phoneNumber: `091234567${number}`,
    dateTime: onDay(world, 10 * number),
    amount: exactly(1_000_000 * number),
  })),
);

const ordersOf = perCustomer((): (GoldenOrderDto & { readonly foo: string })[] => []);

function find(caller: Caller, id: string): GoldenFooDto {
  const found = foosOf(caller).find((it) => it.id === id);
  if (!found) throw refusal(404);
  return found;
}

export const sampleRoutes = serveApi(GoldenFooApi, {
  getFoos: (page, caller) => pageOf(foosOf(caller), page),
  getFoo: ({ id }, caller) => find(caller, String(id)),
  putFoo({ id, body }, caller) {
    const foos = foosOf(caller);
    // find throws a 404 for an unknown id before splice runs, so indexOf cannot yield -1 and
    // replace the last foo.
    foos.splice(foos.indexOf(find(caller, String(id))), 1, { id: String(id), ...body });
  },
  getOrders: ({ id }, caller) => ordersOf(caller).filter(({ foo }) => foo === String(id)),
  postOrder({ id, body: { amount } }, caller) {
    const foo = find(caller, String(id));
    // The order must repeat the foo's amount exactly. equals compares the values, where === would
    // compare two objects. A foo without an amount is refused too.
    if (!foo.amount?.equals(amount)) throw refusal(400);
    const orders = ordersOf(caller);
    // Ids count through all orders of the customer, not per foo.
    orders.push({ id: String(orders.length + 1), foo: String(id), amount });
  },
});
