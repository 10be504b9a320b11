/** Phones know by the app whose password it is. */
export const KnownUsername = (_props: { readonly username: string | undefined }) => null;
