/*
 * Answers every request with the same JSON from a worker thread, so that serving doesn't take time
 * from the thread that measures.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { parentPort } from 'node:worker_threads';

/** A reply of the usual size: the customer's ten contracts. */
const contracts = Array.from({ length: 10 }, (_, index) => ({
  contractNumber: 4_200_000_000 + index,
  type: 'cashLoan',
  status: 'active',
  productName: 'Vay tiền mặt',
  nextInstalment: { amount: 1_250_000, currency: 'VND', dueDate: '2026-07-15 00:00:00' },
}));
/**
 * Serialised once, so no request pays for it.
 */
const body = JSON.stringify({ page: 1, totalCount: contracts.length, items: contracts });

const server = createServer((_, response) => {
  response.setHeader('content-type', 'application/json').end(body);
});
// Port 0 lets the system pick a free one, which is posted only once the server listens.
server.listen(0, '127.0.0.1', () => parentPort?.postMessage((server.address() as AddressInfo).port));
