type Sight = 'visible' | 'hidden';

/** Is told which share of something can be seen, and tells when all of it has come into sight, and when a tenth has left. */
export function followSight(tell: (sight: Sight) => void): (share: number) => void {
  let wasWhole = false;
  let wasSeen = false;
  return (share) => {
    const isWhole = share > 0.99;
    const isSeen = share >= 0.9;
    if (isWhole && !wasWhole) tell('visible');
    if (!isSeen && wasSeen) tell('hidden');
    wasWhole = isWhole;
    wasSeen = isSeen;
  };
}
