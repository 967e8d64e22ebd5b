// Makes the pictures around the account: addresses, popups, the side menu, refer and earn, and the help centre.
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/accountScenes.ts [part of a name]
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { banner, heap, poster, shades, tile } from './banners/layouts.ts';
import { openStudio, type Sheet } from './banners/studio.ts';

const images = fileURLToPath(new URL('../service/content/images/', import.meta.url));
const { leaf, mint, sun, night } = shades;

/** Signs on the colour that the app draws behind them. */
const free = (width: number, height: number, signs: string[]): Sheet => ({
  width,
  height,
  html: heap(signs, width / 2, height / 2, height, 0),
});

const scene = (
  width: number,
  height: number,
  shade: readonly [string, string, string],
  signs: string[],
): Sheet => ({
  width,
  height,
  html: tile(width, height, shade, signs),
});

const pictures: Record<string, Sheet> = {
  'safe_produce.webp': {
    width: 180,
    height: 104,
    html: banner(180, 104, {
      shade: mint,
      title: '100%\nsafe',
      note: 'Lab tested',
      produce: ['spinach', 'shield'],
    }),
  },
  'profile_ground.webp': scene(360, 144, night, ['carrot', 'lettuce', 'tomato', 'banana', 'apple']),
  'app_update.webp': free(328, 164, ['mobile', 'rocket']),
  'address_society.webp': free(328, 169, ['building', 'home', 'map_pin']),
  'address_mismatch.webp': free(328, 169, ['map', 'map_pin']),

  'help_mail.webp': free(175, 175, ['envelope']),
  'help_callback.webp': free(175, 175, ['telephone']),
  'help_open.webp': free(175, 175, ['ticket']),
  'help_not_delivered.webp': free(328, 213, ['scooter', 'package']),

  'referral_friends.webp': free(48, 24, ['friends']),
  'rne/friends.webp': free(180, 180, ['friends', 'gift']),
  'rne/invite.webp': free(162, 122, ['friends', 'speech']),
  'rne/earnings.webp': free(125, 120, ['gift', 'coin']),
  'rne/no_earnings.webp': free(180, 150, ['gift', 'basket']),
  'rne/coin.webp': free(50, 50, ['coin']),
  'rne/gift.webp': free(50, 50, ['gift']),
  'rne/gift_ground.webp': scene(290, 75, sun, ['mango', 'green-grapes', 'apple']),
  // WhatsApp gets it together with the invitation.
  'rne/share.png': {
    width: 360,
    height: 360,
    html: poster(360, 360, {
      shade: leaf,
      title: 'Fresh from the farm,\nat your door by 8',
      note: 'Join your neighbours on Kelvo',
      produce: ['mango', 'spinach', 'tomato', 'carrot', 'banana'],
    }),
    scale: 1.5,
    format: 'png',
  },
};

const wanted = process.argv[2] ?? '';
const studio = await openStudio();
for (const [name, sheet] of Object.entries(pictures).filter(([file]) => file.includes(wanted))) {
  const picture = await studio.draw(sheet);
  mkdirSync(dirname(images + name), { recursive: true });
  writeFileSync(images + name, picture);
  console.log(`${(picture.length / 1000).toFixed(1).padStart(5)} kB  ${name}`);
}
await studio.close();
