export interface Token {
  readonly kind: 'number' | 'text' | 'name' | 'symbol' | 'end';
  readonly text: string;
}

const token =
  /\s*(?:(?<number>\d+(?:\.\d+)?)|"(?<text>[^"]*)"|(?<name>[a-zA-Z_]\w*)|(?<symbol>\|\||&&|[=!<>]=|~\/|[-+*/%<>!?:(),.@]))\s*/y;
const kinds = ['number', 'text', 'name', 'symbol'] as const;

export function tokenize(source: string): readonly Token[] {
  const tokens: Token[] = [];
  token.lastIndex = 0;
  while (token.lastIndex < source.length) {
    const at = token.lastIndex;
    const groups = token.exec(source)?.groups;
    const kind = kinds.find((name) => groups?.[name] !== undefined);
    if (kind === undefined) throw new SyntaxError(`Unexpected character at ${at}`);
    tokens.push({ kind, text: groups?.[kind] ?? '' });
  }
  return [...tokens, { kind: 'end', text: '' }];
}
