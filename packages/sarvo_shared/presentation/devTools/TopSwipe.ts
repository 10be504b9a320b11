const topBand = 80;
const leastDistance = 128;

/** Finds the swipe across the top of the screen that opens the developers' menu. */
export class TopSwipe {
  #start: number | undefined;
  #distance = 0;

  begin(x: number, y: number): void {
    this.#start = y < topBand ? x : undefined;
    this.#distance = 0;
  }

  move(x: number): void {
    if (this.#start !== undefined) this.#distance = Math.abs(x - this.#start);
  }

  /** Whether it was one. */
  end(): boolean {
    this.#start = undefined;
    return this.#distance > leastDistance;
  }
}
