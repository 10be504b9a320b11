import { Cubit, record } from 'sarvo_bloc';

interface PicturesState {
  /** Where they lie; none for a face that was not taken yet. */
  readonly pictures: readonly (string | undefined)[];
  readonly index: number;
}

interface PicturesServices {
  readonly deletePicture: (picture: string) => Promise<void>;
  /** They are the caller's now. */
  readonly finish: (pictures: readonly string[]) => void;
}

/** One picture after the other, each looked at before the next. */
export class PicturesCubit extends Cubit<PicturesState> {
  readonly #services: PicturesServices;
  #isTaking = false;

  constructor(count: number, services: PicturesServices) {
    super(record('PicturesState', { pictures: Array<undefined>(count).fill(undefined), index: 0 }));
    this.#services = services;
  }

  /** A second tap is none. The customer may also leave the camera without a picture. */
  async take(takePicture: () => Promise<string | undefined>): Promise<void> {
    if (this.#isTaking || this.#current !== undefined) return;
    this.#isTaking = true;
    try {
      const picture = await takePicture();
      if (picture === undefined) return;
      if (this.isClosed) await this.#services.deletePicture(picture);
      else this.#put(picture);
    } finally {
      this.#isTaking = false;
    }
  }

  async retake(): Promise<void> {
    const picture = this.#current;
    if (picture === undefined) return;
    this.#put(undefined);
    await this.#services.deletePicture(picture);
  }

  /** To the picture before this one. False when there is none. */
  back(): boolean {
    const { index } = this.state;
    if (index > 0) this.patch({ index: index - 1 });
    return index > 0;
  }

  /** Not of a picture that isn't there, as after a second tap. */
  confirm(): void {
    if (this.#current === undefined) return;
    const { pictures } = this.state;
    const missing = pictures.indexOf(undefined);
    if (missing >= 0) {
      this.patch({ index: missing });
    } else {
      this.patch({ pictures: [] });
      this.#services.finish(pictures.filter((picture) => picture !== undefined));
    }
  }

  /** Whoever leaves early leaves no picture behind. */
  override close(): void {
    for (const picture of this.state.pictures) {
      if (picture !== undefined) void this.#services.deletePicture(picture);
    }
    super.close();
  }

  get #current(): string | undefined {
    return this.state.pictures[this.state.index];
  }

  #put(picture: string | undefined): void {
    const { pictures, index } = this.state;
    this.patch({ pictures: pictures.with(index, picture) });
  }
}
