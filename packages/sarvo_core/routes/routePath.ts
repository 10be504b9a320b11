/** "TiroRepayment" gives "TIRO_REPAYMENT". Every capital, digit or sign after the first begins a new word. */
export function toSnakeCase(name: string): string {
  return [...name]
    .map((letter, index) =>
      index > 0 && letter === letter.toUpperCase() ? `_${letter}` : letter.toUpperCase(),
    )
    .join('');
}

/** Lower case, without one leading "/". */
function normalizePathName(name: string): string {
  return name.toLowerCase().replace(/^\//, '');
}

export function normalizePath(routeName: string, prefix: string): string {
  return `${normalizePathName(prefix)}/${normalizePathName(routeName)}`;
}

const markets = ['', 'In', 'Vn', 'Id', 'Ph'];
const environmentSuffixes = ['Prod', 'Fake', 'TestFake', 'TestProd'].flatMap((environment) =>
  markets.map((market) => environment + market),
);

/** "TiroConfigProdVn" gives "TiroConfig": package objects of one package differ by market and environment. */
export function removeEnvironmentSuffix(name: string): string {
  return environmentSuffixes.reduce(
    (left, suffix) => (left.endsWith(suffix) ? left.replaceAll(suffix, '') : left),
    name,
  );
}
