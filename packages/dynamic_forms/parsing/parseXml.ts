/*
 * Parses XML text into its root element and turns reported problems and an absent root into a
 * SyntaxError.
 */
import { DOMParser } from '@xmldom/xmldom';
import type { XmlElement } from './XmlElement.ts';

/** Reads a document. Throws where it is broken. */
export function parseXml(content: string): XmlElement {
  const document = new DOMParser({
    // The level is ignored, so warnings end the parsing as well.
    onError(_level, message) {
      throw new SyntaxError(message);
    },
  }).parseFromString(content, 'text/xml');
  // Joins neighbouring text nodes, as XmlParserNode reads just the first node of a value.
  document.normalize();
  if (document.documentElement === null) throw new SyntaxError('There is no XML element');
  return document.documentElement;
}
