/*
 * Holds readHtml to one set of expectations with both parsers, the phone's and the browser's, so
 * that the two can't drift apart. The parser module is mocked by a function that passes each call
 * on to `inUse`, and a hook before each test puts the parser of the current block there. The
 * tables then check text, look and links separately.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { readHtml } from './readHtml';

type Parser = typeof import('@/platform/htmlParser');
/**
 * Vitest moves vi.mock above the other statements, so the object its factory refers to has to be
 * hoisted too. It is empty until beforeEach fills it.
 */
const inUse = vi.hoisted(() => ({}) as Parser);
vi.mock('@/platform/htmlParser', () => ({
  parseHtml: (...given: Parameters<Parser['parseHtml']>) => inUse.parseHtml(...given),
}));
/**
 * The full file names pick one platform's parser each, and importActual goes past the mock.
 */
const onPhone = await vi.importActual<Parser>('@/platform/htmlParser.ts');
const inBrowser = await vi.importActual<Parser>('@/platform/htmlParser.web.ts');

const base = { color: '#111111', fontSize: 12, fontFamily: 'Roboto-Regular' };
const read = (html: string) => readHtml(html, base.color, base.fontSize);
/**
 * Joins the runs of each paragraph, so these expectations don't depend on where the text is cut
 * into runs.
 */
const textOf = (html: string) => read(html).map((runs) => runs.map((run) => run.text).join(''));

describe.each([
  ['on a phone', onPhone],
  ['in a browser', inBrowser],
])('%s', (_, parser) => {
  beforeEach(() => {
    // This has to wait for the tests: both describe bodies run before the first test, so set
    // there, the second parser would serve both blocks.
    Object.assign(inUse, { parseHtml: parser.parseHtml });
  });

  test.each([
    ['joins blanks as a browser does', ' Save  <b> ₹50</b>\n today ', ['Save ₹50 today']],
    ['reads entities', 'Fruit &amp; veg&nbsp;&#8377;5 &lt;b&gt;', ['Fruit & veg\u00a0₹5 <b>']],
    ['breaks lines and paragraphs', '<p>One<br/>two</p><div>three</div>', ['One\ntwo', 'three']],
    [
      'numbers lists',
      '<ol><li>Pick</li><li>Pay</li></ol><ul><li>Eat</li></ul>',
      ['1. Pick', '2. Pay', '• Eat'],
    ],
    ['survives broken markup', '</i><b>Okra<i> fresh</b>', ['Okra fresh']],
    [
      'leaves out what is not text',
      'a<script>alert(1)</script><style>*{}</style><img src=x onerror=y>b',
      ['ab'],
    ],
  ])('%s', (_, html, expected) => {
    expect(textOf(html)).toEqual(expected);
  });

  // Styles are compared whole, so an extra key fails too. In the last row the position is unknown,
  // url() is no colour the pattern takes and 2em no size, which leaves what span gives.
  test.each([
    ['span', '<span>x</span>', base],
    ['strong', '<strong>x</strong>', { ...base, fontFamily: 'Roboto-Bold' }],
    ['b keeps the face', '<b>x</b>', { ...base, fontWeight: 'bold' }],
    [
      'own look',
      '<span style="color: #0A0; font-size:16px">x</span>',
      { ...base, color: '#0a0', fontSize: 16 },
    ],
    ['inherited look', '<font color="red"><b>x</b></font>', { ...base, color: 'red', fontWeight: 'bold' }],
    ['what text cannot follow', '<span style="position:fixed;color:url(//x);font-size:2em">x</span>', base],
  ])('%s', (_, html, expected) => {
    expect(read(html)[0][0].style).toEqual(expected);
  });

  // The text stands in a <b> inside the link, so the rows also check that inner tags inherit the
  // address. A refused one leaves the text without an href.
  test.each([
    ['https://example.org/a?b=1&amp;c=2', 'https://example.org/a?b=1&c=2'],
    ['javascript:alert(1)', undefined],
    ['java\nscript:alert(1)', undefined],
    ['file:///etc/passwd', undefined],
    ['/orders', undefined],
  ])('a link to %j opens %j', (href, expected) => {
    expect(read(`<a href="${href}"><b>here</b></a>`)[0][0].href).toBe(expected);
  });
});
