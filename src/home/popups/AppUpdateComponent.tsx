// The app can't go on without its update. There is no way past this, on Home and on the login screen.
import { CenterModalComponent } from '@/components/CenterModalComponent';
import { IMG } from '@/core/AppUrls';
import { Colors } from '@/core/Colors';
import type { UpdateInfo } from '@/core/records/config';

interface AppUpdateProps {
  updateInfo: UpdateInfo;
  /** Opens the app's page in the store. */
  updateBtnClick: () => void;
}

const MESSAGE =
  'The current version of the application is no longer supported. Please update now to use all of our amazing features.';

export function AppUpdateComponent({ updateInfo, updateBtnClick }: AppUpdateProps) {
  const { image, aspectRatio, title, message, btn_txt } = updateInfo;
  return (
    <CenterModalComponent
      imgurl={image && IMG + image}
      aspectRatio={aspectRatio || 1.47}
      headerText={title || 'New update is available'}
      headerColor={Colors.black6}
      bodyText={message || MESSAGE}
      bodyColor={Colors.grey}
      isSingleBtn
      btnTxt={btn_txt || 'Update now'}
      btnClick={updateBtnClick}
      btnStyle={{ backgroundColor: Colors.frogGreen }}
      btnTxtStyle={{ color: Colors.white }}
    />
  );
}
