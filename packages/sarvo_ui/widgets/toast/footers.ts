import { Cubit } from 'sarvo_bloc';

/** The heights of what stays at the bottom of the page in front. Messages stand above it. */
class Footers extends Cubit<readonly number[]> {
  constructor() {
    super([]);
  }

  /** Gives what takes it back. */
  add(height: number): () => void {
    this.emit([...this.state, height]);
    return () => this.emit(this.state.toSpliced(this.state.indexOf(height), 1));
  }
}

export const footers = new Footers();
