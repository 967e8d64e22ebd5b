// What both referral pages do with a code and an invitation.
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { shareWithPicture } from '@/core/handOffs';
import { copyText } from '@/platform/clipboard';
import { ActionCreators, type Store } from '@/store';

/** Wherever an invitation comes from: the scheme, a chosen gift, the page of earnings. */
export interface Invitation {
  refer_now_text?: string;
  refer_now_image?: string;
}

let isInviting = false;

/** A phone fetches the picture first: meanwhile further taps would each open the other app again. */
export async function invite({ refer_now_text = '', refer_now_image = '' }: Invitation): Promise<void> {
  if (isInviting) return;
  isInviting = true;
  await shareWithPicture(REFER_AND_EARN + refer_now_image, refer_now_text);
  isInviting = false;
}

/** Says that the code is copied once it is. */
export async function copyCode({ dispatch }: Store, code: string, copiedText: string): Promise<void> {
  const isCopied = await copyText(code).catch(() => false);
  const message = isCopied ? copiedText : COMMON_ERROR;
  if (message) dispatch(ActionCreators.showSnackBar({ message, error: !isCopied }));
}
