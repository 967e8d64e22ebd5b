// Around the account: addresses, popups, the side menu, refer and earn, and the help centre.
import { banner, pieces, poster, shades, tile } from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';

const { leaf, mint, sun, night } = shades;

export const account: Record<string, Sheet> = {
  safe_produce: banner(180, 104, [mint, '100%\nsafe', 'Lab tested', 'spinach shield']),
  profile_ground: tile(360, 144, [night, 'carrot lettuce tomato banana apple']),
  app_update: pieces(328, 164, 'mobile rocket'),
  address_society: pieces(328, 169, 'building home map_pin'),
  address_mismatch: pieces(328, 169, 'map map_pin'),

  help_mail: pieces(175, 175, 'envelope'),
  help_callback: pieces(175, 175, 'telephone'),
  help_open: pieces(175, 175, 'ticket'),
  help_not_delivered: pieces(328, 213, 'scooter package'),

  referral_friends: pieces(48, 24, 'friends'),
  'rne/friends': pieces(180, 180, 'friends gift'),
  'rne/invite': pieces(162, 122, 'friends speech'),
  'rne/earnings': pieces(125, 120, 'gift coin'),
  'rne/no_earnings': pieces(180, 150, 'gift basket'),
  'rne/coin': pieces(50, 50, 'coin'),
  'rne/gift': pieces(50, 50, 'gift'),
  'rne/gift_ground': tile(290, 75, [sun, 'mango green-grapes apple']),
  // WhatsApp gets it together with the invitation.
  'rne/share.png': {
    ...poster(360, 360, [
      leaf,
      'Fresh from the farm,\nat your door by 8',
      'Join your neighbours on Kelvo',
      'mango spinach tomato carrot banana',
    ]),
    scale: 1.5,
  },
};
