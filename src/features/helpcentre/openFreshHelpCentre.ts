import { navigate } from '@/core/navigation';

/** A page that is open already would only be returned to, with what it showed. */
export function openFreshHelpCentre(): void {
  navigate('Home');
  navigate('HelpCenter');
}
