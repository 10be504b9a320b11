/** Tells password managers whose password the form takes: the name was typed on an earlier screen. */
export function KnownUsername({ username }: { readonly username: string | undefined }) {
  return username && <input type="text" autoComplete="username" value={username} readOnly hidden />;
}
