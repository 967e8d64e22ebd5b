// The pages that stand for the payment partners: the customer says there how the payment shall end.
import { createHash } from 'node:crypto';
import type { PaymentPageMessage, PaymentPageOutcome } from '../../src/core/records/payment.ts';
import type { Call } from '../api.ts';
import { wholeAddress } from '../contentAddress.ts';
import { html, type Incoming, notFound, type Reply } from '../server.ts';
import { endRecharge, type Recharge, rechargeOf } from '../world/money/recharges.ts';
import { money } from '../world/texts.ts';

/** The last word of the address a payment ends on; an app that shows the page in a web view reads it there. */
const endings: Record<PaymentPageOutcome, string> = {
  paid: 'success',
  failed: 'failure',
  left: 'cancel',
  error: 'error',
};

/**
 * The address names only the recharge. How it ended is kept with the recharge itself, and payPlace
 * reads it there.
 */
export const paymentAddress = (call: Call, { id }: Recharge): string => wholeAddress(call, `pay/${id}`);

/** GET /pay/ID asks, POST /pay/ID takes the answer and leads to the last address: /pay/ID/success?q=ID */
export function payPlace({ method, path, body }: Incoming): Reply {
  // "/pay/ID/success" splits into an empty part, "pay", the id and the ending, so the first two
  // are passed over.
  const [, , id = '', ending] = path.split('/');
  const recharge = rechargeOf(id);
  if (!recharge) return notFound;
  // An ending in the address is only compared with the recorded one and decides nothing. While the
  // payment is open there is none to match, so the visitor is led back to the question. After it,
  // a wrong ending leads to the right one.
  if (ending) return ending === endingOf(recharge) ? donePage(recharge) : toEnding(recharge);
  if (method === 'POST') {
    const outcome = new URLSearchParams(body.toString()).get('outcome') ?? '';
    // Only the object's own keys count, not inherited ones such as "constructor". This check is
    // what makes the cast below hold.
    if (!Object.hasOwn(endings, outcome)) return notFound;
    // The outcome is read from this same object right after, so it has to be set in place. The
    // tests expect a second answer to change neither the ending nor the balance.
    endRecharge(recharge, outcome as PaymentPageOutcome);
  }
  // This serves both methods: a POST has just set the outcome and is redirected, and a GET of a
  // settled payment never sees the form again.
  return recharge.outcome ? toEnding(recharge) : askPage(recharge);
}

/**
 * Undefined as long as the payment is open.
 */
const endingOf = ({ outcome }: Recharge) => outcome && endings[outcome];

/**
 * Status 303 makes the browser fetch the new address with GET, so reloading the last page does not
 * send the answer again. Without an outcome the address is that of the question.
 */
function toEnding(recharge: Recharge): Reply {
  const ending = endingOf(recharge);
  const rest = ending ? `/${ending}?q=${recharge.id}` : '';
  return { status: 303, headers: { location: `/pay/${recharge.id}${rest}` } };
}

/**
 * The form has no action and so posts to its own address, with the pressed button supplying the
 * outcome. It works without the script too, since the browser follows the redirect by itself. The
 * button values must be keys of endings, or payPlace answers that nothing was found.
 */
function askPage(recharge: Recharge): Reply {
  const amount = money(recharge.amount);
  return page(
    'Payment',
    `<section>
<p class="quiet">To pay</p>
<p class="amount">${amount}</p>
<dl>
<dt>For</dt><dd>Kelvo wallet</dd>
<dt>By</dt><dd>${escaped(recharge.method)}</dd>
<dt>Reference</dt><dd>${recharge.id.slice(-8).toUpperCase()}</dd>
</dl>
</section>
<form method="post">
<button class="pay" name="outcome" value="paid">Pay ${amount}</button>
<p class="quiet">Or let it end another way</p>
<button name="outcome" value="failed">Fail</button>
<button name="outcome" value="left">Leave</button>
<button name="outcome" value="error">Break off</button>
</form>
<script>${ANSWER}</script>`,
  );
}

/**
 * The keys also serve as class names on the sign. The styles colour paid and failed, and the other
 * two keep the grey of the plain sign.
 */
const outcomes: Record<PaymentPageOutcome, { sign: string; title: string }> = {
  paid: { sign: '✓', title: 'Payment received' },
  failed: { sign: '✕', title: 'Payment failed' },
  left: { sign: '←', title: 'Payment not made' },
  error: { sign: '!', title: 'Connection to the bank lost' },
};

function donePage(recharge: Recharge): Reply {
  // The default only satisfies the type: payPlace comes here after the ending has matched, and
  // then an outcome is set.
  const { id, outcome = 'error' } = recharge;
  // The message travels in a template element, not in the script, because the script's text must
  // stay the same for its hash. The browser undoes the escaping before TELL parses it.
  const message: PaymentPageMessage = { type: 'payment', transaction_id: id, outcome };
  const { sign, title } = outcomes[outcome];
  return page(
    title,
    `<section>
<p class="sign ${outcome}">${sign}</p>
<h1>${title}</h1>
<p class="quiet">${money(recharge.amount)} by ${escaped(recharge.method)}</p>
</section>
<p class="quiet">You can go back to the app.</p>
<template id="message">${escaped(JSON.stringify(message))}</template>
<script>${TELL}</script>`,
  );
}

/**
 * Takes the last address in place of this one. As a step of its own it would stay in the history of the app around it,
 * and take up a press on Back.
 */
const ANSWER = `
document.forms[0].addEventListener('submit', (event) => {
  event.preventDefault();
  const { name, value } = event.submitter;
  fetch('', { method: 'POST', body: new URLSearchParams({ [name]: value }) }).then(
    ({ url }) => location.replace(url),
    () => location.reload(),
  );
});
`;

/** Tells whoever has opened or framed the page, if it is a page of this address too. */
const TELL = `
const message = JSON.parse(document.getElementById('message').content.textContent);
const host = window.opener || (window.parent !== window && window.parent);
if (host) host.postMessage(message, location.origin);
`;

/**
 * The browser hashes the exact text between the script tags, line breaks included. Both scripts
 * must therefore go into the pages unchanged, with nothing added around them.
 */
const scriptHash = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/**
 * Everything is forbidden first, then what the pages need is opened again: the two scripts by
 * hash, the inline style, the fonts, and fetch for ANSWER. Only pages of the same origin may frame
 * this one, which fits the origin that TELL posts to. It is built on loading, so both scripts have
 * to be defined above.
 */
const POLICY = [
  "default-src 'none'",
  "style-src 'unsafe-inline'",
  "font-src 'self'",
  `script-src ${scriptHash(ANSWER)} ${scriptHash(TELL)}`,
  "connect-src 'self'",
  "form-action 'self'",
  "frame-ancestors 'self'",
  "base-uri 'none'",
].join('; ');

/**
 * The title is escaped here but the body goes in as it is, so callers must escape the texts they
 * put into it.
 */
function page(title: string, body: string): Reply {
  const reply = html(`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>${STYLE}</style>
</head>
<body>
<header>Secure payment</header>
<main>
${body}
<footer>This page stands in for the payment partner. No real money moves.</footer>
</main>
</body>
</html>`);
  // With no-store the browser asks again when the customer returns, and a settled payment then
  // redirects instead of showing an old form.
  return {
    ...reply,
    headers: { ...reply.headers, 'content-security-policy': POLICY, 'cache-control': 'no-store' },
  };
}

/**
 * Turns "<" into "&#60;", for example. It is a single pass, so the ampersands it writes are not
 * escaped again.
 */
function escaped(text: string): string {
  return text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);
}

/** The fonts come with the app's web build. */
const font = (weight: number, name: string) =>
  `@font-face { font-family: Roboto; font-weight: ${weight}; src: url(/fonts/Roboto-${name}.woff2); }`;

/**
 * The negative margin of main pulls the first card 56 pixels up into the header, whose bottom
 * padding of 76 leaves 20 free. Change the two together.
 */
const STYLE = `
${font(400, 'Regular')}
${font(500, 'Medium')}
${font(700, 'Bold')}
* { box-sizing: border-box; margin: 0; }
body { display: flex; flex-direction: column; min-height: 100vh; font: 16px/1.4 Roboto, system-ui, sans-serif; color: #1f2a24; background: #eef4f0; }
header { padding: 16px 20px 76px; background: #006838; color: #fff; font-weight: 500; text-align: center; }
main { flex: 1; display: flex; flex-direction: column; gap: 24px; width: 100%; max-width: 480px; margin: -56px auto 0; padding: 0 16px 20px; text-align: center; }
section { padding: 24px 20px; border-radius: 16px; background: #fff; box-shadow: 0 4px 18px #0b3d2214; }
h1 { font-size: 20px; }
.quiet { color: #5d6b63; font-size: 14px; }
.amount { font-size: 40px; font-weight: 700; line-height: 1.25; font-variant-numeric: tabular-nums; }
dl { display: grid; grid-template-columns: auto 1fr; gap: 10px; margin-top: 20px; padding-top: 20px; border-top: 1px dashed #c9d4cd; font-size: 14px; }
dt { color: #5d6b63; text-align: left; }
dd { font-weight: 500; text-align: right; }
dd::first-letter { text-transform: uppercase; }
form { display: grid; grid-template-columns: repeat(3, 1fr); gap: 12px; }
form p { grid-column: 1 / -1; margin-top: 12px; }
button { height: 44px; border: 1px solid #c9d4cd; border-radius: 22px; background: #fff; color: inherit; font: inherit; font-size: 14px; font-weight: 500; cursor: pointer; }
button:active { background: #e0e9e3; }
button:focus-visible { outline: 3px solid #8fc7a6; outline-offset: 2px; }
.pay { grid-column: 1 / -1; height: 52px; border: 0; border-radius: 26px; background: #006838; color: #fff; font-size: 17px; font-weight: 700; }
.pay:active { background: #004d29; }
.sign { width: 64px; height: 64px; margin: 4px auto 16px; border-radius: 50%; background: #7c8880; color: #fff; font-size: 30px; line-height: 64px; }
.sign.paid { background: #2e9e5b; }
.sign.failed { background: #c8382e; }
footer { margin-top: auto; font-size: 12px; color: #5d6b63; }
`;
