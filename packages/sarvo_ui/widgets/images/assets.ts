/** A package's pictures as SVG markup, by path in the package: "assets/svg/coins.svg". */
type Pictures = Readonly<Record<string, string>>;

const packages = new Map<string, Pictures>();

/** Makes pictures known by path. The module that holds them calls it, and loads with the first screen that shows them. */
export function registerPictures(packageName: string, pictures: Pictures): void {
  packages.set(packageName, { ...packages.get(packageName), ...pictures });
}

export function findPicture(packageName: string, path: string): string | undefined {
  return packages.get(packageName)?.[path];
}

interface AssetPath {
  readonly package: string;
  readonly name: string;
}

/**
 * "packages/foo/assets/icon.svg" is "assets/icon.svg" of the package "foo";
 * a path that names no package belongs to the given one, or to the app itself.
 */
export function locateAsset(path: string, packageName = 'tiro_app'): AssetPath {
  const [start = '', owner = '', ...rest] = path.split('/');
  const hasOwner = start.toLowerCase() === 'packages' && rest.length >= 2;
  return hasOwner ? { package: owner, name: rest.join('/') } : { package: packageName, name: path };
}
