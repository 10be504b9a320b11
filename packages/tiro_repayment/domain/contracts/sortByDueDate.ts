import { epochMilliseconds } from 'sarvo_shared_core';
import type { RepaymentContract } from 'tiro_domain';

const dueDateOf = (contract: RepaymentContract) =>
  contract.contractType === 'cel' ? contract.loanContract.dueDate : contract.relContract.dueDate;

function isDueLater(one: RepaymentContract, other: RepaymentContract): boolean {
  const [date, otherDate] = [dueDateOf(one), dueDateOf(other)];
  return !!date && !!otherDate && epochMilliseconds(date) > epochMilliseconds(otherDate);
}

/** What is due first comes first. A contract without a date keeps its place, and none moves past it. */
export function sortByDueDate(contracts: readonly RepaymentContract[]): readonly RepaymentContract[] {
  const sorted: RepaymentContract[] = [];
  for (const contract of contracts) {
    const before = sorted.findLastIndex((other) => !isDueLater(other, contract));
    sorted.splice(before + 1, 0, contract);
  }
  return sorted;
}
