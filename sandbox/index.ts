export { createSandbox, type RunningSandbox } from './createSandbox.ts';
export type { Customer } from './customers/Customer.ts';
export { customers } from './customers/customers.ts';
