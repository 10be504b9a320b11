/*
 * Runs the same XML and HTML texts through a reader for browsers, inside a real Chromium page, and
 * through the one for phones, in the test's own process, and expects equal results. The browser's
 * sources are read from disk, stripped of types and module syntax, and evaluated as one script
 * together with the function to call. Both tests share one page and one list of requests, and each
 * ends by checking that no text has run or loaded anything.
 */
import { readFileSync } from 'node:fs';
import { stripTypeScriptTypes } from 'node:module';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { parseXml } from '../packages/dynamic_forms/parsing/parseXml.ts';
import type { XmlNode } from '../packages/dynamic_forms/parsing/XmlElement.ts';
import { readHtml } from '../packages/tiro_datascore/domain/html/readHtml.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';

// Browsers read XML and HTML by their own parser, phones by a library: both have to take the same out of it.

let browser: Browser;
let page: Page;
/**
 * Filled during the whole run and never emptied, so a request caused by one test also fails the
 * one after it.
 */
const requests: string[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: chromiumPath() });
  page = await browser.newPage();
  // The listener has to be there before a text is parsed, since earlier requests would go
  // unrecorded.
  page.on('request', (request) => void requests.push(request.url()));
});
afterAll(() => browser.close());

/** Calls a function of the browser's twin, in the browser, with each of the texts. */
function readInBrowser(files: readonly string[], read: string, texts: readonly string[]): Promise<unknown[]> {
  const sources = files.map((file) =>
    stripTypeScriptTypes(readFileSync(join(import.meta.dirname, '../packages', file), 'utf8')),
  );
  // The files become one script, so an import must already be met by what stands in it. Both
  // patterns work line by line: an import has to fit on one line, and an export is left as a plain
  // declaration.
  const program = sources
    .join('\n')
    .replaceAll(/^import .*$/gm, '')
    .replaceAll(/^export /gm, '');
  // The braces keep let and const declarations of one call from clashing with those of the next on
  // the same page. The block's last expression is the value that comes back.
  return page.evaluate(`{ ${program}; ${JSON.stringify(texts)}.map(${read}) }`);
}

/** What might run or load something gets the time to. */
async function expectNothingRan(): Promise<void> {
  // Handlers such as onerror, and downloads, can start after parsing has returned, so a check made
  // at once could pass too early.
  await page.waitForTimeout(500);
  expect(await page.evaluate('globalThis.isHarmed')).toBeUndefined();
  expect(requests).toEqual([]);
}

/**
 * Reduces a tree to nested arrays, which can leave the browser and be compared by value. An
 * element a with b="1" around the text c becomes ["a", ["b=1"], [[3, "c"]]]. Its source is also
 * sent to the browser, so it must use nothing from outside itself.
 */
function outline(node: XmlNode): unknown {
  if (node.nodeType !== 1) return [node.nodeType, node.nodeValue];
  const { tagName, attributes } = node as unknown as Element;
  const children = Array.from(node.childNodes, outline);
  return [tagName, Array.from(attributes, ({ name, value }) => `${name}=${value}`), children];
}

const xml = [
  '\n<?xml version="1.0" encoding="utf-8"?>\n<form/>',
  '<?xml version="1.0" encoding="utf-8"?>\n<form><label id="a" text="&lt;b&gt; &quot;c&quot;"/></form>\n<!-- end -->',
  '<form><label.text> <![CDATA[ <b> & ]] &amp; ]]> </label.text><!-- a & b --><?pi x?>Tiền &#273;&amp;</form>',
  // Written by hand.
  '<label text="Ăn & chơi">B & C, a]]>b &</label>',
  '<a xmlns="urn:x" xmlns:y="urn:y"><y:b y:c="1\n2"/></a>',
  '<parsererror>only a name</parsererror>',
  // Broken.
  '',
  'text',
  '<form>',
  '<a><b></a>',
  '<a/><b/>',
  '<a b=1/>',
  '<a b="1" b="2"/>',
  '<a>&nbsp;</a>',
  '<a>1 < 2</a>',
  // Meant to do harm.
  '<!DOCTYPE a [<!ENTITY b "c">]><a>&b;</a>',
  '<!DOCTYPE a [<!ENTITY b SYSTEM "file:///etc/passwd">]><a>&b;</a>',
  '<!DOCTYPE a [<!ENTITY b "cccc"><!ENTITY d "&b;&b;&b;&b;"><!ENTITY e "&d;&d;&d;&d;">]><a>&e;</a>',
  '<!DOCTYPE a SYSTEM "https://harm.test/a.dtd"><a>b</a>',
  '<?xml-stylesheet href="https://harm.test/a.xsl" type="text/xsl"?><a>b</a>',
  '<a xmlns="http://www.w3.org/1999/xhtml"><script>isHarmed = 1</script><img src="https://harm.test/" onerror="isHarmed = 1"/></a>',
];

test('browsers take the same out of XML as phones, and refuse the same', async () => {
  // Makes a thrown error a value, so that a refusal is compared like any other result; what the
  // error says is not compared.
  const orRefused = (read: (text: string) => unknown) => (text: string) => {
    try {
      return read(text);
    } catch {
      return 'refused';
    }
  };
  // Functions in a template string turn into their source, while parseXml stays a bare name that
  // the browser's script declares.
  const read = `(${orRefused})((text) => (${outline})(parseXml(text)))`;
  const inBrowser = await readInBrowser(
    ['dynamic_forms/parsing/parseXml.web.ts'],
    `((outline) => ${read})(${outline})`,
    xml,
  );
  const onPhones = xml.map(orRefused((text) => outline(parseXml(text))));
  // Keyed by text, so that a failure shows which text differs.
  expect(Object.fromEntries(xml.map((text, index) => [text, inBrowser[index]]))).toEqual(
    Object.fromEntries(xml.map((text, index) => [text, onPhones[index]])),
  );
  // Equality would also hold if both sides refused everything; the fixed count rules that out, and
  // changes with each refused text that is added.
  expect(onPhones.filter((it) => it === 'refused')).toHaveLength(13);
  await expectNothingRan();
});

// Where elements overlap, as in `<b><i></b></i>`, the words are the same, and which of them are bold is not.
const html = [
  '<!DOCTYPE html><html><head><title>x</title><style>p{}</style></head><body class="k"><p>a</p></body></html>',
  '<p class="ol-bold  x">T&ocirc;i  đồng\n&yacute; &#273;&amp;&#x26; &unknown; &copy 2026</p>',
  '\n<p>a</p> b <br/>\n<ul>\n <li>c<li><B>d</B></ul></p>',
  '<ol><li>a<ol><li><p>b</p>c</li></ol></li><li>d</ol>',
  '<table><tr><td>a</td><td>b</td></tr></table><template><p>c</p></template><noscript>d</noscript>',
  '<ol start="3"><li>a</ol><ol start="x"><li>b</ol><dl><dt>c<dd>d</dl>',
  '1 < 2 < &lt;b&gt; <!-- a --><font color="red">e</font><h1>f<div>g',
  // Meant to do harm.
  '<script>isHarmed = 1</script>a<img src="https://harm.test/" onerror="isHarmed = 1">',
  '<a href="javascript:isHarmed = 1">b</a><svg onload="isHarmed = 1"><script>isHarmed = 1</script></svg>',
  '<iframe src="https://harm.test/"></iframe><object data="https://harm.test/"></object>c',
  '<link rel="stylesheet" href="https://harm.test/"><style>@import "https://harm.test/"</style><body onload="isHarmed = 1">d',
  '<p>e</p><script>never closed <p>f</p>',
];

test('browsers take the same out of HTML as phones', async () => {
  const files = ['parseHtml.web.ts', 'readHtml.ts'].map((name) => `tiro_datascore/domain/html/${name}`);
  const inBrowser = await readInBrowser(files, 'readHtml', html);
  // Nothing catches errors here, so HTML that makes either side throw fails the test, however
  // broken it is.
  expect(Object.fromEntries(html.map((text, index) => [text, inBrowser[index]]))).toEqual(
    Object.fromEntries(html.map((text) => [text, readHtml(text)])),
  );
  await expectNothingRan();
});
