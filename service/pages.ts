// Web pages that the app shows inside itself: the terms, stories, and a player in place of the video vendor's pages.
import { decoded, html, type Incoming, type Reply } from './server.ts';
import { hourText } from './world/days.ts';

interface Page {
  title: string;
  /** A file of the content host, over the text. */
  picture?: string;
  /**
   * Both go into the HTML as they stand, so "<" or "&" would be read as markup.
   */
  parts: [heading: string, text: string][];
}

/**
 * Keyed by the decoded path after `/pages/`, ending included; the match is exact.
 */
const pages: Record<string, Page> = {
  'terms_condition.html': {
    title: 'Terms & Conditions',
    parts: [
      ['This is a demo', 'Nothing here is for sale, no money moves, and nobody will ring your bell.'],
      [
        'Orders',
        'Order before midnight to get it the next morning. You can cancel until our partner is on the way.',
      ],
      [
        'Prices',
        'You pay the price shown in your cart when you order. If a pack weighs less than it should, we refund the difference to your wallet.',
      ],
      [
        'Your wallet',
        'The money you add stays yours. Reward money can only be used here, and expires on the date shown beside it.',
      ],
      ['Freshness', 'If something is not right, tell us within 2 days of delivery and we will refund it.'],
    ],
  },
  'partner_group.html': {
    title: 'Your delivery partner’s group',
    parts: [
      [
        'Say hello',
        'In the real shop this opens WhatsApp, where your neighbours talk to their delivery partner.',
      ],
    ],
  },
  'story.html': {
    title: 'From the field to your door overnight',
    picture: 'images/product-feed-banners/whole-farmers.webp',
    parts: [
      [
        hourText(17),
        'In Kolar the day is cooling down. Tomatoes are picked now, since they travel best in the evening.',
      ],
      [hourText(21), 'A few pieces of each batch are tested in the lab. What fails goes no further.'],
      [hourText(2), 'The boxes reach your city. Everything is packed by hand, soft fruits on top.'],
      [hourText(6), 'Your delivery partner sets out. Good morning!'],
    ],
  },
};

const style = `body{margin:0;font:16px/1.5 Roboto,system-ui,sans-serif;color:#1a1a1a;background:#fff}
main{max-width:640px;margin:auto;padding:56px 20px 40px}h1{font-size:26px;line-height:1.2;color:#006838;margin:0 0 16px}
h2{font-size:17px;margin:24px 0 4px}p{margin:0}img{width:100%;border-radius:16px}
.film{background:#000;height:100vh;display:flex}video{width:100%;height:100%;object-fit:cover}`;

/**
 * The title is not escaped here, nor is the body: callers pass finished HTML.
 */
const frame = (title: string, body: string) =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${title}</title><style>${style}</style>${body}</html>`;

/**
 * Films are tried first, then the table of pages, so a name under `video/` that fits the pattern
 * never reaches the table.
 */
export function pagesPlace({ path }: Incoming): Reply {
  const name = decoded(path).replace(/^\/pages\//, '');
  // Just letters, digits, "_" and "-" are let through, so the name can neither leave the films
  // folder nor end the `src` attribute. `video/farm-1` plays `/content/static/films/farm-1.mp4`;
  // whether that file exists is not checked here.
  const film = /^video\/([\w-]+)$/.exec(name)?.[1];
  if (film) {
    // Browsers commonly let a video start by itself only when it is muted; `playsinline` keeps
    // phones from switching to full screen.
    const player = `<video src="/content/static/films/${film}.mp4" autoplay muted loop playsinline controls></video>`;
    return html(frame('Story', `<div class="film">${player}</div>`));
  }
  // Without the own-key check, a name such as `constructor` would find an inherited member and
  // pass for a page.
  const page = Object.hasOwn(pages, name) ? pages[name] : undefined;
  // The app shows this inside itself, so a miss is a readable page too, with status 404.
  if (!page) return html(frame('Page not found', '<main><h1>Page not found</h1></main>'), 404);
  const { title, picture, parts } = page;
  const text = parts.map(([heading, words]) => `<h2>${heading}</h2><p>${words}</p>`).join('');
  const image = picture ? `<img src="/content/${picture}" alt="">` : '';
  // A string pattern replaces the first "&" only, which is enough for the one title that has one.
  return html(frame(title, `<main><h1>${title.replace('&', '&amp;')}</h1>${image}${text}</main>`));
}
