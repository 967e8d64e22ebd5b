import ReactNativeBlobUtil from 'react-native-blob-util';
import Share, { Social } from 'react-native-share';

/** Hands a picture with a message to WhatsApp. */
export async function sharePictureOnWhatsApp(pictureUrl: string, message: string): Promise<boolean> {
  const picture = await ReactNativeBlobUtil.fetch('GET', pictureUrl);
  const { status } = picture.info();
  if (status !== 200) throw new Error(`The picture's address answers ${status}`);
  const url = `data:image/png;base64,${await picture.base64()}`;
  // A shopkeeper may have only the one for businesses.
  const isForBusiness = !(await has('com.whatsapp')) && (await has('com.whatsapp.w4b'));
  const social = isForBusiness ? Social.Whatsappbusiness : Social.Whatsapp;
  // Of the package's two folders, other apps can read only this one.
  await Share.shareSingle({ social, title: 'Share via', url, message, useInternalStorage: true });
  return true;
}

const has = async (app: string) => (await Share.isPackageInstalled(app)).isInstalled;
