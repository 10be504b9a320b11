/*
 * Reads form elements from an XML tree through the same interface as the JSON reader. Lookups of a
 * property first search the element's children for one tagged "type.property" and work on what
 * stands inside it. Plain values fall back to the attribute of that name, while expressions,
 * single children and named lists have no such fallback.
 */
import type { ParserNode } from './ParserNode.ts';
import { parseXml } from './parseXml';
import type { XmlElement, XmlNode } from './XmlElement.ts';

/**
 * Node types are the numbers of the DOM standard: 1 is an element, 3 a text and 4 a CDATA section.
 */
const isElement = (node: XmlNode | undefined): node is XmlElement => node?.nodeType === 1;
const isText = (node: XmlNode | undefined) => node?.nodeType === 3 || node?.nodeType === 4;
const trimmed = (node: XmlNode | undefined) => (isText(node) ? node?.nodeValue?.trim() : undefined);

/** A property stands in an attribute, or in a child that is named "type.property" and wins. */
export class XmlParserNode implements ParserNode {
  readonly #element: XmlElement;

  constructor(element: XmlElement) {
    this.#element = element;
  }

  static read(content: string): XmlParserNode {
    return new XmlParserNode(parseXml(content));
  }

  get name(): string {
    return this.#element.tagName;
  }

  attribute(name: string): string | undefined {
    return this.#element.getAttribute(name) ?? undefined;
  }

  /**
   * Looks at the first node inside the property element and no further. If that is an element, or
   * there is none, the attribute counts; a CDATA section of blanks still wins, as an empty text.
   */
  value(property: string): string | undefined {
    return trimmed(this.#inside(property)[0]) ?? this.attribute(property);
  }

  expression(property: string): string | undefined {
    const [first] = this.#inside(property);
    return isElement(first) && first.tagName === 'expression' ? trimmed(contentOf(first)[0]) : undefined;
  }

  /**
   * Searches for the first element instead of taking the first node, since a comment may stand
   * before it.
   */
  child(property: string): ParserNode | undefined {
    const element = this.#inside(property).find(isElement);
    return element && new XmlParserNode(element);
  }

  /**
   * Content may stand directly in the element. Then children such as "sample.text" inside a
   * "sample" are left out, because they are properties and not members.
   */
  children(property: string, isContent: boolean): readonly ParserNode[] {
    const own = `${this.name}.`;
    const isNamed = this.#property(property) !== undefined;
    const nodes =
      isContent && !isNamed
        ? contentOf(this.#element).filter((node) => isElement(node) && !node.tagName.startsWith(own))
        : this.#inside(property);
    return nodes.filter(isElement).map((element) => new XmlParserNode(element));
  }

  #property(name: string): XmlElement | undefined {
    return contentOf(this.#element)
      .filter(isElement)
      .find(({ tagName }) => tagName === `${this.name}.${name}`);
  }

  #inside(property: string): readonly XmlNode[] {
    const element = this.#property(property);
    return element ? contentOf(element) : [];
  }
}

/** Without the blanks that only lay out the definition. */
function contentOf(element: XmlElement): readonly XmlNode[] {
  return Array.from(element.childNodes).filter((node) => node.nodeType !== 3 || node.nodeValue?.trim());
}
