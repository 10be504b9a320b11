import { element, integer, optional, settable } from 'dynamic_forms';

/** A step that asks for the monthly income alone. */
export class IncomeForm extends element('incomeForm', { monthlyIncome: settable(optional(integer)) }) {}
