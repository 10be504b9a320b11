/**
 * Cuts an expression's source into tokens, closed by an `end` token. Each step takes one token
 * with the blanks around it, and its first character decides the kind.
 */
export interface Token {
  readonly kind: 'number' | 'text' | 'name' | 'symbol' | 'end';
  readonly text: string;
}

const next = /\s*(\d+(?:\.\d+)?|"[^"]*"|[a-zA-Z_]\w*|\|\||&&|[=!<>]=|~\/|[-+*/%<>!?:(),.@])\s*/y;

export function tokenize(source: string): readonly Token[] {
  const tokens: Token[] = [];
  // The pattern is shared between calls and keeps its position after a successful run.
  next.lastIndex = 0;
  while (next.lastIndex < source.length) {
    const at = next.lastIndex;
    const text = next.exec(source)?.[1];
    if (text === undefined) throw new SyntaxError(`Unexpected character at ${at}`);
    tokens.push(toToken(text));
  }
  tokens.push({ kind: 'end', text: '' });
  return tokens;
}

function toToken(text: string): Token {
  if (text.startsWith('"')) return { kind: 'text', text: text.slice(1, -1) };
  if (/^\d/.test(text)) return { kind: 'number', text };
  return { kind: /^\w/.test(text) ? 'name' : 'symbol', text };
}
