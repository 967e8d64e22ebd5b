import { Parser } from 'htmlparser2';

/** Is told what stands in a text, from its start to its end; every tag that opens also closes. */
export interface HtmlReader {
  onopentag(tag: string, attributes: Record<string, string>): void;
  ontext(text: string): void;
  onclosetag(tag: string): void;
}

export function parseHtml(html: string, reader: HtmlReader): void {
  new Parser(reader).end(html);
}
