import { bytes, type Codec } from 'sarvo_api';

/** A reply that its reader wants as it came, whether it is JSON or not. */
export const plainText: Codec<string> = {
  kind: 'bytes',
  fromJson: (value) => new TextDecoder().decode(bytes.fromJson(value)),
  toJson: (value) => value,
  example: () => '"text"',
};
