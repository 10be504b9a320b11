/** Phones have all code built in. */
export function keepAskingForCode(): void {}

export function fetchAhead(load: () => unknown): void {
  load();
}

export const isCodeComing = (): boolean => false;
