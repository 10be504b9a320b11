import { randomUuid } from './randomUuid';

/** Where another firm's page sends the customer back to. Nobody else knows it, so that no other page can answer. */
export const returnAddress = (name: string, mark = randomUuid()): string => `tiro://${name}/result/${mark}`;
