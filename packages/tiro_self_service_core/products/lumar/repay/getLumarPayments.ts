/*
 * Asks the back-end what can be repaid on one credit line and maps the reply to the domain model.
 * Both happen inside the callback given to read, so a reply that cannot be mapped fails there just
 * as a failed request does.
 */
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { SalesApi } from 'selfcareapi/sales';
import { LumarSpeedometerDataModelMapper } from 'tiro_mappers';
import { accountRequests } from '../../accountRequests.ts';

/** What can be repaid on a Lumar credit line. */
export const getLumarPayments = (di: ServiceLocator, accountNumber: string) =>
  accountRequests(di.get(Logger)).read(accountNumber, async () => {
    const reply = await di.get(SalesApi).v2LumarAccountNumberSpeedometerDataGet({ accountNumber });
    return LumarSpeedometerDataModelMapper.toDomain(reply.read());
  });
