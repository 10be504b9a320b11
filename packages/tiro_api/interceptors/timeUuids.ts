const hex = (value: number | bigint, digits: number) => value.toString(16).padStart(digits, '0');

/** Milliseconds from the start of the Gregorian calendar to that of computers. */
const gregorianOffset = 12_219_292_800_000;

/** Makes time-based (version 1) UUIDs, each written as 32 digits. One maker never gives the same twice. */
export function timeUuids(random: () => number): () => string {
  const sequence = hex(0x8000 + Math.floor(random() * 0x4000), 4);
  // A node that is random and no device's address has the lowest bit of its first byte set.
  const node =
    hex(Math.floor(random() * 0x1_0000) | 0x0100, 4) + hex(Math.floor(random() * 0x1_0000_0000), 8);
  let time = 0;
  let tick = 0;

  return () => {
    const now = Math.max(Date.now(), time);
    tick = now === time ? tick + 1 : 0;
    time = now;
    // Counted in steps of 100 nanoseconds.
    const ticks = hex(BigInt(now + gregorianOffset) * 10_000n + BigInt(tick), 15);
    return `${ticks.slice(7)}${ticks.slice(3, 7)}1${ticks.slice(0, 3)}${sequence}${node}`;
  };
}
