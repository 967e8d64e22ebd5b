/** The UPI apps that most customers have: the package on Android, and the name under which a phone lists it. */
export const UPI_APPS = [
  { value: 'com.phonepe.app', title: 'PhonePe' },
  { value: 'com.google.android.apps.nbu.paisa.user', title: 'GPay' },
  { value: 'net.one97.paytm', title: 'Paytm' },
  { value: 'in.org.npci.upiapp', title: 'BHIM' },
] as const;

/** What an iPhone's list calls them. */
export const IOS_UPI_APPS = ['phonepe', 'gpay', 'tez', 'paytm', 'UPI'] as const;

const RENAMED: Record<string, string> = { tez: 'gpay', upi: 'bhim' };

/** The word before "://" that opens an app on an iPhone. */
export function iosSchemeOf(app: string): string {
  const word = app.toLowerCase();
  return RENAMED[word] ?? word;
}

/** On an iPhone each app takes payments at an address of its own; without an app the phone chooses. */
export function iosUpiLink(link: string, app?: string): string {
  return app ? link.replace('upi://', `${iosSchemeOf(app)}://upi/`) : link;
}
