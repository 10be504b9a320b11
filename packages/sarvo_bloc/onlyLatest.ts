/** For requests whose replies may overtake each other. Each begins with a call, which gives: is it still the latest? */
export function onlyLatest(): () => () => boolean {
  let latest = 0;
  return () => {
    latest++;
    const own = latest;
    return () => own === latest;
  };
}
