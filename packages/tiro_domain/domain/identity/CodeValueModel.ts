/** A code with its display text: a place or an entry of a list. */
export class CodeValueModel {
  readonly code: string;
  readonly value: string;
  /** The form element that the choice belongs to. */
  readonly elementId: string | undefined;

  constructor(code: string, value: string, elementId?: string) {
    this.code = code;
    this.value = value;
    this.elementId = elementId;
  }

  /** The same choice, whichever form element it was made in. */
  equals(other: CodeValueModel): boolean {
    return this.code === other.code && this.value === other.value;
  }

  toString(): string {
    return `CodeValueModel(code: ${this.code}, value: ${this.value}, elementId: ${this.elementId})`;
  }
}
