/*
 * Takes the number from the half of the contract that its type selects, and compares two contracts
 * by it.
 */
import type { RepaymentContract } from 'tiro_domain';

/** By which contracts are told apart. */
export const contractNumberOf = (contract: RepaymentContract): string =>
  contract.contractType === 'cel' ? contract.loanContract.contractNumber : contract.relContract.accountNumber;

/**
 * Without a first contract nothing matches.
 */
export const isSameContract = (one: RepaymentContract | undefined, other: RepaymentContract): boolean =>
  one !== undefined && contractNumberOf(one) === contractNumberOf(other);
