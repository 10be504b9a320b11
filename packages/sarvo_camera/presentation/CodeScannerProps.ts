export interface CodeScannerProps {
  /** Told again and again while the code is in the picture. */
  readonly onCode: (code: string) => void;
  /** There is no camera, or somebody else has it. */
  readonly onFailed: () => void;
}
