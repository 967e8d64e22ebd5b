// The app can't go on without its update. There is no way past this, whichever screen shows.
import { CenterModalComponent } from '@/components/overlays/CenterModalComponent';
import { IMG } from '@/core/config/AppUrls';
import { getAppLinkOnStore } from '@/core/handOffs';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { UpdateInfo } from '@/core/records/config';

/**
 * Stands in when the update brings no message of its own.
 */
const MESSAGE =
  'The current version of the application is no longer supported. Please update now to use all of our amazing features.';

/**
 * What the update sends goes first, and an empty text or a ratio of 0 counts as not sent: the
 * ratio is then 1.47. IMG is put before the image only if there is one, or else the address would
 * end in undefined. The one button leads to the store.
 */
export function AppUpdateComponent({ updateInfo }: { updateInfo: UpdateInfo }) {
  const { image, aspectRatio, title, message, btn_txt } = updateInfo;
  return (
    <CenterModalComponent
      floor="top"
      imgurl={image && IMG + image}
      aspectRatio={aspectRatio || 1.47}
      headerText={title || 'New update is available'}
      headerColor={Colors.black6}
      bodyText={message || MESSAGE}
      bodyColor={Colors.grey}
      isSingleBtn
      btnTxt={btn_txt || 'Update now'}
      btnClick={getAppLinkOnStore}
      btnStyle={{ backgroundColor: Colors.frogGreen }}
      btnTxtStyle={text('bold', 'regular', Colors.white)}
    />
  );
}
