// Which addresses are links into the app, and what they bring.
import { onAddress } from '@/platform/links';
import { LOCAL_SERVICE } from '@/platform/localService';
import { settings } from '../config/settings';
import { withoutSecrets } from '../logs/withoutSecrets';
import type { BranchLinkData } from './DeepLinkScreens';

/**
 * Tells of each link that opens the app, the one that started it first, for as long as the app runs. What it brings is
 * either `+clicked_branch_link` with named fields, or the address of a web link as `+non_branch_link`.
 */
export function onLinkOpened(listener: (data: BranchLinkData) => void): void {
  onAddress((address) => {
    const data = linkData(address);
    if (data) listener(data);
  });
}

/** Nothing when the address leads elsewhere. */
function linkData(address: string): BranchLinkData | undefined {
  const url = ownUrl(address);
  if (!url) return undefined;
  // A chat hands the "+" on unescaped, and then it reads as a space.
  const fields = Object.fromEntries(
    [...url.searchParams].map(([name, value]) => [name.replace(/^ /, '+'), value]),
  );
  if (!fields['+clicked_branch_link']) return { '+non_branch_link': address };
  return { ...fields, '~referring_link': address };
}

/** What a browser's address bar shows while the link's screen does, so that a reload opens it again. */
export function shownAddress(link: string): string | undefined {
  const url = ownUrl(link);
  if (!url || withoutSecrets(url.searchParams.toString()) === undefined) return undefined;
  return `/${url.search}`;
}

function ownUrl(address: string): URL | undefined {
  if (!URL.canParse(address)) return undefined;
  const url = new URL(address);
  const isOwn =
    url.origin === LOCAL_SERVICE || (url.protocol === 'https:' && url.host === settings.webLinkHost);
  return isOwn && !url.username && !url.password ? url : undefined;
}
