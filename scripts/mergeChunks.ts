import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** What one more request costs over a poor network, as so many compressed bytes. */
const costOfRequest = 8000;

const place = '/_expo/static/js/web/';
/** By it, a chunk tells that it is there. It stands once, at the end of its file. */
const ending = /\n\(function\(\)\{[^\n]*"__expo_chunk_completion__"[^\n]*/;
/** The bundler's notes to debuggers. Only a build with source maps has them, whose files are named as the release's. */
const notes = /\n\/\/# (?:sourceMappingURL|debugId)=.*/g;
/** An import lists the files that it needs. */
const lists = /"(\d+)":(\["\/_expo\/[^\]]+\])/g;
const addresses = /\/_expo\/static\/js\/web\/([^"]+\.js)/g;

interface Chunk {
  /** The bundler's files that it is made of. */
  readonly files: readonly string[];
  readonly size: number;
  /** Those that need it. */
  readonly imports: ReadonlySet<string>;
  /** Only chunks of one kind become one. */
  readonly kind: string;
}

/**
 * The bundler makes a file of all modules that the same imports need: hundreds, most of them of a kilobyte. Here, those
 * that are mostly needed together become one. Those of the first page, which `index.html` names, all do, and get nothing
 * more: each file keeps the start busy for a while.
 */
export function mergeChunks(folder: string): void {
  const pathOf = (file: string) => join(folder, place, file);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const texts = new Map<string, string>();
  // Disks list files in any order. What becomes one, and its name, must not depend on it.
  for (const path of globSync(pathOf('*.js')).sort())
    texts.set(basename(path), readFileSync(path, 'utf8').replace(notes, '').trimEnd());
  const chunks = mergeAll(chunksOf(texts, page));
  if (chunks.length === texts.size)
    throw new Error('The bundler writes its files anew: none of them can be merged');
  const names = namesOf(chunks, texts);
  const rename = (text: string) =>
    text
      .replace(addresses, (_, file: string) => `${place}${names.get(file) ?? file}`)
      .replace(lists, (_, id, list) => `"${id}":${JSON.stringify([...new Set(JSON.parse(list))])}`);

  const maps = new Map<string, object>();
  for (const file of texts.keys()) {
    const map = pathOf(`${file}.map`);
    if (existsSync(map)) maps.set(file, JSON.parse(readFileSync(map, 'utf8')));
    rmSync(map, { force: true });
    rmSync(pathOf(file));
  }
  for (const { files } of chunks) {
    const parts = files.map((file, index) => {
      const text = rename(texts.get(file) ?? '');
      return index < files.length - 1 ? text.replace(ending, '') : text;
    });
    const name = names.get(files[0] ?? '') ?? '';
    writeFileSync(pathOf(name), parts.join('\n'));
    let line = 0;
    const sections = files.map((file, index) => {
      const section = { offset: { line, column: 0 }, map: maps.get(file) };
      line += parts[index]?.split('\n').length ?? 0;
      return section;
    });
    if (maps.size > 0) writeFileSync(pathOf(`${name}.map`), JSON.stringify({ version: 3, sections }));
  }
  const lines = rename(page).split('\n');
  const isRepeated = (line: string, index: number) => line.includes(place) && lines.indexOf(line) < index;
  writeFileSync(
    join(folder, 'index.html'),
    lines.filter((line, index) => !isRepeated(line, index)).join('\n'),
  );
}

function chunksOf(texts: ReadonlyMap<string, string>, page: string): readonly Chunk[] {
  const imports = new Map([...texts.keys()].map((file) => [file, new Set<string>()]));
  const importers = new Map<string, string>();
  for (const [importer, text] of texts) {
    for (const [, id = '', list = ''] of text.matchAll(lists)) {
      for (const [, file = ''] of list.matchAll(addresses)) {
        imports.get(file)?.add(id);
        importers.set(file, importer);
      }
    }
  }
  return [...texts].map(([file, text]) => {
    const language = /^[a-z]{2}_[A-Z]{2}-/.exec(file)?.[0];
    // Texts come as soon as what they belong to is there.
    const owner = (language && importers.get(file)) || file;
    const isScript = page.includes(`<script src="${place}${file}"`);
    const isMergeable = !isScript && ending.test(text);
    const part = page.includes(file) ? 'first page' : 'later';
    return {
      files: [file],
      size: gzipSync(text).length,
      imports: part === 'first page' ? new Set([part]) : (imports.get(owner) ?? new Set()),
      kind: isMergeable ? `${part} ${language}` : file,
    };
  });
}

function mergeAll(chunks: readonly Chunk[]): readonly Chunk[] {
  const merged = new Set(chunks);
  // Those that are added meanwhile have their turn too.
  for (const chunk of merged) {
    let [best, bestGain]: [Chunk | undefined, number] = [undefined, 0];
    for (const other of merged) {
      const gain = other === chunk ? 0 : gainOf(chunk, other);
      if (gain > bestGain) [best, bestGain] = [other, gain];
    }
    if (best === undefined) continue;
    merged.delete(chunk);
    merged.delete(best);
    merged.add({
      files: [...chunk.files, ...best.files],
      size: chunk.size + best.size,
      imports: new Set([...chunk.imports, ...best.imports]),
      kind: chunk.kind,
    });
  }
  return [...merged];
}

/** Whoever needs both spares a request. Whoever needs one of them loads the other in vain. */
function gainOf(one: Chunk, other: Chunk): number {
  if (one.kind !== other.kind) return 0;
  const shared = [...one.imports].filter((it) => other.imports.has(it)).length;
  const inVain = one.size * (other.imports.size - shared) + other.size * (one.imports.size - shared);
  return shared * costOfRequest - inVain;
}

/**
 * Browsers keep files for ever, so a name changes with all that the file leads to. The bundler's names do so already;
 * what they became parts of is added.
 */
function namesOf(chunks: readonly Chunk[], texts: ReadonlyMap<string, string>): ReadonlyMap<string, string> {
  const chunkOf = new Map(chunks.flatMap((chunk) => chunk.files.map((file) => [file, chunk] as const)));
  const next = new Map(
    chunks.map((chunk) => {
      const named = chunk.files.flatMap((file) => [...(texts.get(file) ?? '').matchAll(addresses)]);
      return [chunk, new Set(named.map(([, file = '']) => chunkOf.get(file)))] as const;
    }),
  );
  return new Map(
    chunks.flatMap((chunk) => {
      const reached = new Set<Chunk | undefined>([chunk]);
      for (const it of reached) if (it) for (const other of next.get(it) ?? []) reached.add(other);
      const content = [...reached].map((it) => it?.files.join()).sort();
      const hash = createHash('md5').update(`${chunk.files} ${content}`).digest('hex');
      const name = `${chunk.files[0]?.replace(/-\w{32}\.js$/, '')}-${hash}.js`;
      return chunk.files.map((file) => [file, name] as const);
    }),
  );
}
