import { HelpCenterPopup } from '@/components/shared/HelpCenterPopup';
import { useWatched } from '@/core/state/watched';
import { openAddress } from '@/platform/opener';
import { openFreshHelpCentre } from '../openFreshHelpCentre';
import type { IssueTaps } from './issueTaps';

/** An issue that has no form any more can still be written to support. */
export function MailPopup({ taps }: { taps: IssueTaps }) {
  const email = useWatched(taps.state, (now) => now.email);
  if (!email) return null;
  const write = () => {
    taps.closePopup();
    openFreshHelpCentre();
    if (email.mail_action) void openAddress(email.mail_action, ['mailto']);
  };
  return <HelpCenterPopup data={email} onBtnClick={write} crossClick={taps.closePopup} />;
}
