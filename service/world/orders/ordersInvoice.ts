// Invoices as small PDF files, written by hand: one page of text needs no library.
import { dateText } from '../days.ts';
import { allCustomers, type Customer } from '../people/customers.ts';
import { itemsTotal, type Order, orderTotal, refundedFor } from './order.ts';
import { ordersOf } from './orders.ts';

/**
 * These words begin the file names, so the pattern in invoiceFile has to list the same ones.
 */
type Kind = 'invoice' | 'refund';

/**
 * Whatever is not 'refund' counts as an invoice. The UUID has only hex digits and hyphens, which
 * the pattern in invoiceFile accepts.
 */
export const invoiceName = ({ invoice }: Order, kind: unknown): string =>
  `${kind === 'refund' ? 'refund' : 'invoice'}-${invoice}.pdf`;

/** The file of this name; none when there is no such invoice. */
export function invoiceFile(name: string): Buffer | undefined {
  // A name that does not match leaves kind undefined; the loop below then has no customers to go
  // through.
  const [, kind, key] = /^(invoice|refund)-([\w-]+)\.pdf$/.exec(name) ?? [];
  // The name does not tell whose order it is, so customers are searched one after the other until
  // a key fits.
  for (const customer of kind ? allCustomers() : []) {
    const order = ordersOf(customer).find(({ invoice }) => invoice === key);
    if (order) return pdf(linesOf(customer, order, kind as Kind));
  }
  return undefined;
}

interface TextLine {
  text: string;
  amount?: string;
  bold?: boolean;
}

/**
 * Written as "Rs." because the rupee sign lies outside the characters that literal lets through
 * and would print as a question mark.
 */
const inRupees = (amount: number) => `Rs. ${amount.toFixed(2)}`;

function linesOf(customer: Customer, order: Order, kind: Kind): TextLine[] {
  const { id, placedAt, lines, packaging, delivery, coupon } = order;
  const short = lines.filter((line) => line.short);
  const head: TextLine[] = [
    { text: kind === 'refund' ? 'Refund note' : 'Invoice', bold: true },
    { text: `Order ${id} of ${dateText(placedAt)}` },
    { text: customer.name },
    { text: '' },
  ];
  if (kind === 'refund') {
    return [
      ...head,
      ...short.map((line) => ({ text: line.product.name, amount: inRupees(line.short!.refund) })),
      { text: 'Paid back', amount: inRupees(refundedFor(order)), bold: true },
    ];
  }
  // Reward money is taken off line by line, so these amounts add up to the Items row.
  return [
    ...head,
    ...lines.map(({ product, packs, total, reward }) => ({
      text: `${packs} x ${product.name}, ${product.pack_qt}`,
      amount: inRupees(total - reward),
    })),
    { text: '' },
    { text: 'Items', amount: inRupees(itemsTotal(order)) },
    { text: 'Packaging and delivery', amount: inRupees(packaging + delivery) },
    ...(coupon?.discount
      ? [{ text: `Coupon ${coupon.code}`, amount: `- ${inRupees(coupon.discount)}` }]
      : []),
    { text: 'Total', amount: inRupees(orderTotal(order)), bold: true },
  ];
}

/** In points; a long order makes a long page. */
const PAGE = 842;
const LINE = 20;
const EDGE = 62;
const LEFT = 60;
const AMOUNTS = 430;

/**
 * Builds the whole file as a string first, since the table at its end needs the position of each
 * object.
 */
function pdf(lines: TextLine[]): Buffer {
  // Up to 35 lines fit the normal page; 36 need 36 × 20 + 124 = 844 points, so the page grows.
  const height = Math.max(PAGE, lines.length * LINE + 2 * EDGE);
  const drawn = lines.flatMap(({ text, amount, bold }, index) => {
    const font = bold ? '/Bold 14 Tf' : '/Plain 11 Tf';
    // PDF measures upwards from the bottom edge: on a normal page the first line sits at 780, the
    // next at 760.
    const at = (left: number, words: string) =>
      `BT ${font} ${left} ${height - EDGE - index * LINE} Td (${literal(words)}) Tj ET`;
    return [at(LEFT, text), ...(amount ? [at(AMOUNTS, amount)] : [])];
  });
  const content = drawn.join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // An object's number is its place here plus one, and references such as "4 0 R" rely on it, so
  // reordering means renumbering them.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 ${height}] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  // Each entry must be exactly 20 bytes, which is why a space stands before the line break.
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  // Latin-1 writes one byte for each character, so the string lengths used for the stream and the
  // offsets are byte counts. In UTF-8 an é would shift them.
  return Buffer.from(file, 'latin1');
}

/** The fonts know Latin letters only. */
const literal = (text: string) => text.replace(/[^\x20-\xff]/g, '?').replace(/[\\()]/g, '\\$&');
