/** The native library that is built apart from the app: one function a value, named after its slot. */
export interface IVaultLibrary {
  /** Throws where the library has no such function. */
  read(slot: string): string | null;
}
