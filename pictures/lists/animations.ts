// What the app plays, by the names that it asks the content host for.
import {
  type Animation,
  beacon,
  confetti,
  gleaming,
  group,
  membership,
  ride,
  sign,
  tick,
  twinkling,
} from '../drawing/animations.ts';
import { shades } from '../drawing/layouts.ts';

const { sky, leaf, night, violet } = shades;

export const animations: Record<string, Animation> = {
  'static/App_Lottie_F2H': ride(328, 76.3, leaf, 'Fresh by 8 AM,\nevery day', ''),
  'static/Subscrption_Lottie': group(106, 86, 'calendar', 'milk egg banana'),
  'static/Alert_Lottie': sign('truck', 22),
  'static/lotties/green_dot_animation': beacon,
  'static/lotties/Lumeno_Membership_Lottie': twinkling(360, 280, [
    [92, 176],
    [284, 146],
    [150, 148],
    [262, 224],
    [112, 226],
    [206, 140],
  ]),
  'static/lotties/membership': membership,
  'static/lotties/helpcentertick': tick(75, 8),
  'static/lotties/Success_Lottie': tick(100, 5),
  'static/lotties/Confetti_Blast': confetti(500, 3),
  'static/lotties/know_how_': gleaming(92, 28, 'Know how', violet),
  'static/lotties/renew_now': gleaming(96, 28, 'Renew now', violet),
  'images/flash_deal': sign('bolt', 22),
  'images/Order_Success': tick(60, 2),
  'images/rne/ConfettiLottie': confetti(780, 4),
  'images/rne/FreeLottieSize50x16': gleaming(34, 19, 'FREE', night),
  'images/rne/ReferralEarningLottieSweepVersion': gleaming(152, 36, 'Referral earnings', shades.gold),
  'lotties/ride-home': ride(328, 164, sky, 'We ride,\nyou sleep', 'Order till midnight'),
};
