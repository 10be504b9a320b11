/** The first value of that name, in any letter case: the back-end's spelling is not always the app's. */
export function enumValueFromString<V extends string>(
  values: readonly V[],
  text: string | undefined,
): V | undefined {
  const name = text?.toLowerCase();
  return values.find((value) => value.toLowerCase() === name);
}
