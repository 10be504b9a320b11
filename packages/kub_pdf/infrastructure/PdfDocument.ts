import { pdfFiles } from './pdfFiles';

/** A whole PDF, and the name of the file that it came from. */
export class PdfDocument {
  readonly bytes: Uint8Array<ArrayBuffer>;
  readonly name: string | undefined;

  private constructor(bytes: Uint8Array<ArrayBuffer>, name?: string) {
    this.bytes = bytes;
    this.name = name;
  }

  static fromBytes(bytes: ArrayLike<number>, name?: string): PdfDocument {
    return new PdfDocument(Uint8Array.from(bytes), name);
  }

  /** Takes the file in: it is gone afterwards. */
  static async fromFile(path: string): Promise<PdfDocument> {
    const bytes = await pdfFiles.read(path);
    await pdfFiles.delete(path);
    return new PdfDocument(bytes, path.slice(path.lastIndexOf('/') + 1));
  }

  /** Without the app's headers: the address may be anybody's. */
  static async fromURL(url: string, name?: string): Promise<PdfDocument> {
    try {
      const response = await fetch(url);
      if (!response.ok) throw new Error(`Status ${response.status}`);
      return new PdfDocument(new Uint8Array(await response.arrayBuffer()), name);
    } catch (cause) {
      throw new Error('Error parsing asset file!', { cause });
    }
  }

  /** Always ends in ".pdf", and never leads into another folder. */
  get fileName(): string {
    const name = (this.name ?? '').replace(/^.*[/\\]/, '').replace(/\.[^.]*$/, '');
    return `${name || Date.now()}.pdf`;
  }

  /** Writes the document for another program. The file lasts until the next start at most: never keep its path. */
  filePath(): Promise<string> {
    return pdfFiles.write(this.fileName, this.bytes);
  }
}
