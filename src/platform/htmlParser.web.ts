import type { HtmlReader } from './htmlParser';

/** The browser's own parser. In the document that it makes no script runs and no picture is fetched. */
export function parseHtml(html: string, reader: HtmlReader): void {
  const read = (node: Node) => {
    if (node instanceof Text) reader.ontext(node.data);
    if (!(node instanceof Element)) return;
    const tag = node.localName;
    reader.onopentag(tag, Object.fromEntries([...node.attributes].map(({ name, value }) => [name, value])));
    for (const child of node.childNodes) read(child);
    reader.onclosetag(tag);
  };
  for (const node of new DOMParser().parseFromString(html, 'text/html').body.childNodes) read(node);
}
