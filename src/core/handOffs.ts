// What other apps on the phone do for us: call, chat, share, update, save a document.
import { mayOpenNow, openAddress } from '@/platform/opener';
import { isIos } from '@/platform/os';
import { savePdf } from '@/platform/pdf';
import { showToast } from '@/platform/toast';
import { sharePictureOnWhatsApp } from '@/platform/whatsAppPicture';
import { showAlert } from './alert';
import { settings } from './config/settings';

interface ShareRecord {
  share_msg?: string;
  deeplink?: string;
  share_image_url?: string;
  is_share_image?: boolean;
}

export function getAppLinkOnStore(): void {
  const { androidApplicationId, iosStoreId } = settings;
  if (isIos) openAddress(`itms-apps://itunes.apple.com/us/app/id${iosStoreId}`, ['itms-apps']);
  else openAddress(`https://play.google.com/store/apps/details?id=${androidApplicationId}&hl=en_IN`);
}

export function callPartner(phone: string | number): void {
  const scheme = isIos ? 'telprompt' : 'tel';
  openAddress(`${scheme}:${phone}`, [scheme]);
}

/** Tells whether WhatsApp has opened. Where it is missing, the customer is told. */
export function sendOnWhatsApp(text: string): Promise<boolean> {
  return openWhatsApp(`text=${escaped(text)}`);
}

/** The same for a chat with this number. Without a number nothing happens. */
export async function openWhatsappByNo(
  phone: string | number | null | undefined,
  text: string,
): Promise<boolean> {
  if (!phone) return false;
  return openWhatsApp(`text=${escaped(text)}&phone=91${escaped(String(phone))}`);
}

/** No screen asks for it today. */
export async function shareBranchOnWhatsapp(share: ShareRecord): Promise<void> {
  if (!share.deeplink) return;
  const message = `${share.share_msg ?? ''}\n${share.deeplink}`;
  if (!share.is_share_image || !share.share_image_url) return void (await sendOnWhatsApp(message));
  showToast('Thanks for helping farmers');
  await shareWithPicture(share.share_image_url, message);
}

/** Without a way to hand over pictures the message goes alone; a picture that can't be had shares nothing. */
export async function shareWithPicture(pictureUrl: string, message: string): Promise<void> {
  try {
    if (!(await sharePictureOnWhatsApp(pictureUrl, message))) await sendOnWhatsApp(message);
  } catch (failure) {
    console.log('The picture was not shared:', failure);
  }
}

/** Tells whether the document was saved. */
export async function pdfLinkDownload(url: string, name: string): Promise<boolean> {
  try {
    // Part of the name may come from a link, which mustn't choose the folder.
    await savePdf(url, name.replace(/[\\/:]/g, ''));
    return true;
  } catch (failure) {
    console.log('The document was not saved:', failure);
    return false;
  }
}

async function openWhatsApp(query: string): Promise<boolean> {
  // An answer that took its time has brought the customer here, but only a tap opens a window.
  if (!mayOpenNow()) await new Promise<void>((tapped) => showAlert('Your chat is ready.', tapped));
  const opened = await openAddress(`whatsapp://send?${query}`, ['whatsapp']);
  if (!opened) showAlert('Make sure WhatsApp installed on your device');
  return opened;
}

/** Whatever would end the text or add a field to the address. What is escaped already stays so. */
function escaped(text: string): string {
  // As soon as one character isn't escaped, an iPhone escapes the whole text, "%" too.
  if (isIos) return encodeURIComponent(decoded(text));
  return text.replace(/%(?![\da-f]{2})|[&#+]/gi, encodeURIComponent);
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text) || text;
  } catch {
    return text;
  }
}
