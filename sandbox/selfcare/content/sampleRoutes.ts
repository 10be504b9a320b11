import { GoldenFooApi, type GoldenFooDto } from 'selfcareapi/goldenFoos';
import { refusal } from '../../replies.ts';
import type { Caller } from '../Caller.ts';
import { pageOf } from '../paging.ts';
import { perCustomer } from '../perCustomer.ts';
import { serveApi } from '../serveApi.ts';
import { exactly, onDay } from '../values.ts';

const foosOf = perCustomer(({ world }): GoldenFooDto[] =>
  [1, 2, 3].map((number) => ({
    id: String(number),
    phoneNumber: `091234567${number}`,
    dateTime: onDay(world, 10 * number),
    amount: exactly(1_000_000 * number),
  })),
);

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
    foos.splice(foos.indexOf(find(caller, String(id))), 1, { id: String(id), ...body });
  },
});
