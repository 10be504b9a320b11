/** The family, then the one that has the glyphs it lacks, then what the device has. */
export function fontStack(family: string): string {
  return `${family}, "Noto Sans", system-ui, sans-serif`;
}
