/*
 * Makes a bank's picture from two letters of its short name and a colour picked by its place in
 * the list.
 */
import { banks } from '../../domain/methods/banks.ts';
import type { RepaymentBank } from '../../domain/methods/RepaymentBank.ts';
import { mark } from '../pictures.ts';

/**
 * There are eight, so the bank at index 8 takes the first colour again.
 */
const colors = ['#00793A', '#0A5FC2', '#A61B2B', '#7A4B00', '#5B2A86', '#0B4A8F', '#8A1253', '#2F5D62'];

/** Neighbours in the list differ in colour. */
export const bankMark = ({ shortName }: RepaymentBank): string =>
  mark(
    colors[banks.findIndex((bank) => bank.shortName === shortName) % colors.length] ?? '',
    shortName.replace('BANK', '').slice(0, 2) || shortName.slice(0, 2),
  );
