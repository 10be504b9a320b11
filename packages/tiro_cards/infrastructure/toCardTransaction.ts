import { now } from 'sarvo_shared_core';
import type { EarningAndSpendingTransactionDto } from 'selfcareapi/cardContracts';
import type { CardTransaction, PointsKind } from '../domain/CardTransaction.ts';

const kinds: readonly PointsKind[] = ['earning', 'spending'];

export function toCardTransaction(dto: EarningAndSpendingTransactionDto, place: number): CardTransaction {
  const kind = kinds.find((it) => it === dto.transactionType?.toLowerCase());
  const points = Number(dto.transactionAmount ?? 0);
  return {
    // A purchase shares its own with the charge back.
    id: `${dto.transactionId ?? `#${place}`} ${dto.eventType}`,
    place,
    kind,
    // With its sign or without, what was spent is gone.
    points: kind === 'spending' ? -Math.abs(points) : points,
    at: dto.transactionTimestamp ?? dto.transactionDate ?? now(),
    eventType: dto.eventType ?? '',
    eventAmount: Math.abs(Number(dto.eventAmount ?? points)),
  };
}
