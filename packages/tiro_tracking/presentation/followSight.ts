type Sight = 'visible' | 'hidden';

/**
 * Is told which share of something can be seen, and tells when all of it has come into sight, and when a tenth has left of
 * what could be seen.
 */
export function followSight(tell: (sight: Sight) => void, whole = 0.99): (share: number) => void {
  let wasWhole = false;
  let seen = 0;
  return (share) => {
    const isWhole = share > whole;
    const isLeaving = share < 0.9 * (seen < 0.9 ? seen : 1);
    if (isWhole && !wasWhole) tell('visible');
    if (isLeaving) tell('hidden');
    wasWhole = isWhole;
    seen = isLeaving ? share : Math.max(share, seen);
  };
}
