/**
 * Engines compile a function in parentheses while its file loads, and any other anew once it is called. A chunk
 * holds each module as one function, and most are called at once.
 */
export function compileAhead(chunk: string): string {
  return chunk
    .split(/^(?=__d\(function\()/m)
    .map((module) =>
      module.replace(/^__d\((function\(.*\})(,\d+,(?:\[[\d,]*\]|\{"[^\n]*\})\);)/s, '__d(($1)$2'),
    )
    .join('');
}
