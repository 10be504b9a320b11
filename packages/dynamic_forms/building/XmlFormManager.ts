/*
 * Loads forms from XML: the inherited init builds the form from the node that read returns.
 */
import type { ParserNode } from '../parsing/ParserNode.ts';
import { XmlParserNode } from '../parsing/XmlParserNode.ts';
import { ParsedFormManager } from './FormManager.ts';

export class XmlFormManager extends ParsedFormManager {
  protected override read(content: string): ParserNode {
    return XmlParserNode.read(content);
  }
}
