import { Cubit, record } from 'sarvo_bloc';

interface HandSignature {
  /** The data of an SVG path for each stroke. */
  readonly strokes: readonly string[];
  readonly isSigning: boolean;
}

/** What the customer draws, and how they sign with it. */
export class HandSignatureCubit extends Cubit<HandSignature> {
  constructor() {
    super(record<HandSignature>('HandSignature', { strokes: [], isSigning: false }));
  }

  draw(stroke: string): void {
    if (!this.state.isSigning) this.patch({ strokes: [...this.state.strokes, stroke] });
  }

  clear(): void {
    this.patch({ strokes: [] });
  }

  /** Whoever leaves without having confirmed the picture draws a new one. */
  async sign(
    takePicture: () => Promise<string>,
    confirm: (picture: string) => Promise<boolean>,
  ): Promise<'signed' | 'left' | 'noPicture' | undefined> {
    if (this.state.isSigning) return undefined;
    this.#setSigning(true);
    const picture = await takePicture().catch(() => undefined);
    const isSigned = picture !== undefined && (await confirm(picture));
    // Who has signed does so no more.
    if (isSigned) return 'signed';
    if (picture !== undefined) this.clear();
    this.#setSigning(false);
    return picture === undefined ? 'noPicture' : 'left';
  }

  #setSigning(isSigning: boolean): void {
    this.patch({ isSigning });
  }
}
