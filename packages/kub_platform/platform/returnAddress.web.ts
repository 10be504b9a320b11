import { randomUuid } from './randomUuid';

/** Browsers know no links into an app: the customer comes back to the app's own address. */
export const returnAddress = (name: string, mark = randomUuid()): string =>
  new URL(`/${name}/result/${mark}`, window.location.origin).href;
