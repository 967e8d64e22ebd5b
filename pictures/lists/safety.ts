// How safe the produce is: its way from the field, the reports of the laboratory, and the page about both.
import { banner, box, heap, pieces, poster, shades, text } from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';

/** One step of a product's way, in colour or still to come. */
const step = (sign: string, later = false): Sheet =>
  box(
    50,
    50,
    `border-radius:50%;${later ? 'background:#EFEFEF;filter:grayscale(1) opacity(.55)' : 'background:#E4F4D6'}`,
    heap(sign, 25, 25, 40, 0),
    4,
  );

/**
 * Turns one line of a report into a table row. Only the substance and its limit vary; the result
 * and the verdict are fixed words, and the class ok gets its colour from the style inside the
 * report.
 */
const row = (line: string) => {
  // The separator is a colon with a space: "E. coli: none" gives "E. coli" and "none". A line
  // without it would print the word undefined as its limit.
  const [what, limit] = line.split(': ');
  return `<tr><td>${what}</td><td>not found</td><td>${limit}</td><td class="ok">safe</td></tr>`;
};

/** A page of a report, as plain as laboratories write them: what was tested for, and its limit. */
const report = (page: number, heading: string, ...lines: string[]): Sheet =>
  box(
    350,
    500,
    'font-size:10px;color:#222;background:#fff;padding:26px 24px',
    `<style>h1{font-size:15px}h2{font-size:11px;margin:18px 0 6px}.ok{color:#2F7D16;font-weight:700}
    table{width:100%;border-collapse:collapse}td,th{border-bottom:1px solid #ddd;padding:6px 2px;text-align:left}</style>
    <h1>Test report</h1><div>Fruit and vegetables, tested batch by batch</div>
    <h2>${heading}</h2><table><tr><th>Tested for</th><th>Result</th><th>Limit</th><th></th></tr>${lines.map(row).join('')}</table>
    <div style="position:absolute;left:24px;bottom:22px">Food laboratory, demo data</div>
    <div style="position:absolute;right:24px;bottom:22px">Page ${page} of 2</div>`,
  );

/**
 * Shared by safe-steps, safe-products and safe-order, so that they look like one page when
 * stacked. It has no closing semicolon; whoever adds further rules must begin with one, as
 * safe-products does.
 */
const ground = 'background:#006838;color:#fff';

/**
 * The same four pieces, in the same order, mark the trace- signs, so a change to the way itself
 * concerns both.
 */
const steps = [
  ['farmer', 'Grown by people we know', 'We visit every farm, every season'],
  ['microscope', 'Tested before it travels', 'No batch leaves without its report'],
  ['package', 'Packed at night', 'Cool, clean, and touched once'],
  ['scooter', 'At your door by eight', 'Less than a day from the field'],
] as const;

/**
 * Cards of 80 every 90 start at 14, 104, 194 and 284. The last ends at 364, which leaves 15 of the
 * sheet's 379; a fifth card would need 90 more. Picture and words are placed from the card's own
 * corner, so their numbers are alike on each. The ground shows through, as the card is white at
 * about a tenth of full strength.
 */
const stepsDrawn = steps.map(
  ([picture, title, note], i) =>
    `<div style="position:absolute;left:20px;top:${14 + i * 90}px;width:320px;height:80px;border-radius:16px;background:#ffffff18">
    ${heap(picture, 42, 40, 56, 0.25)}${text(86, 20, 16, title, 700)}${text(86, 43, 12.5, note, 500)}</div>`,
);

/**
 * The paler ridge is drawn first and lies behind. Both shapes close along the lower edge at 72,
 * the full height of the sheet that holds them, so no gap appears at the foot.
 */
const hills = `<svg width="360" height="72" viewBox="0 0 360 72"><path d="M0 42C60 14 110 22 170 38S290 56 360 26V72H0z" fill="#E3F3D3"/>
  <path d="M0 58C70 34 130 62 200 50S310 40 360 52V72H0z" fill="#CBE7B2"/></svg>`;

/**
 * Each step of the way has two entries, in colour and, with -later, greyed; a new step needs both.
 * The reports pass their own page number, while "of 2" is fixed in the helper, so a third page
 * means a change there too. Substances and limits are written as one string each, in the form that
 * row takes apart.
 */
export const safety: Record<string, Sheet> = {
  safe: pieces(40, 40, 'shield', 4),
  farm: pieces(40, 40, 'tractor', 4),
  'trace-harvested': step('farmer'),
  'trace-harvested-later': step('farmer', true),
  'trace-tested': step('microscope'),
  'trace-tested-later': step('microscope', true),
  'trace-packed': step('package'),
  'trace-packed-later': step('package', true),
  'trace-delivered': step('scooter'),
  'trace-delivered-later': step('scooter', true),
  'products/tags/fields': box(360, 72, '', hills),

  'lab-tested': banner(340, 136, [
    shades.mint,
    'Lab tested',
    'Nothing in it but the fruit.\nRead the report',
    'microscope apple lettuce',
  ]),
  'lab-report-1': report(
    1,
    'Pesticides, mg/kg',
    'Chlorpyrifos: 0.01',
    'Imidacloprid: 0.50',
    'Acephate: 0.01',
    'Carbendazim: 0.10',
    'Cypermethrin: 0.20',
    'Malathion: 0.02',
    'Profenofos: 0.01',
    'Thiamethoxam: 0.20',
  ),
  'lab-report-2': report(
    2,
    'Heavy metals and germs',
    'Lead: 0.10',
    'Cadmium: 0.05',
    'Arsenic: 1.00',
    'Mercury: 0.01',
    'E. coli: none',
    'Salmonella: none',
  ),

  // Its words begin below the way back.
  'safe-top': poster(360, 300, [
    shades.night,
    '\n\nSafe, and you\ncan read why',
    '250 tests for every batch',
    'microscope lettuce tomato apple carrot',
  ]),
  'safe-steps': box(360, 379, ground, stepsDrawn.join('')),
  'safe-products': box(
    360,
    90,
    `${ground};text-align:center;padding-top:26px;font-weight:900;font-size:22px`,
    'Read the reports',
  ),
  'safe-order': box(
    360,
    120,
    ground,
    `<div style="margin:32px auto 0;width:220px;height:50px;border-radius:25px;background:#FFD84D;color:#123A1B;
    font-weight:900;font-size:18px;line-height:50px;text-align:center">Fill your basket</div>`,
  ),
};
