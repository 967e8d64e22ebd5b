import ReactNativeBlobUtil from 'react-native-blob-util';
import Share, { Social } from 'react-native-share';

/** Hands a picture with a message to WhatsApp. */
export async function sharePictureOnWhatsApp(pictureUrl: string, message: string): Promise<boolean> {
  const picture = await ReactNativeBlobUtil.fetch('GET', pictureUrl);
  const { status } = picture.info();
  if (status !== 200) throw new Error(`The picture's address answers ${status}`);
  const url = `data:image/png;base64,${await picture.base64()}`;
  await Share.shareSingle({ social: Social.Whatsapp, title: 'Share via', url, message });
  return true;
}
