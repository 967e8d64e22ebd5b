import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { isIos } from './os';

/** Saves a document where the customer finds it: Android's downloads, or wherever iOS's share sheet puts it. */
export async function savePdf(url: string, name: string): Promise<void> {
  const { dirs } = ReactNativeBlobUtil.fs;
  if (isIos) {
    const path = `${dirs.DocumentDir}/${name}.pdf`;
    const { status } = (await ReactNativeBlobUtil.config({ path }).fetch('GET', url)).info();
    // Or the page that says what went wrong would be shared as the document.
    if (status !== 200) throw new Error(`The document's address answers ${status}`);
    await Share.open({ url: `file://${path}`, type: 'application/pdf', title: name, failOnCancel: false });
    return;
  }
  const download = {
    useDownloadManager: true,
    notification: true,
    mediaScannable: true,
    mime: 'application/pdf',
    title: name,
    path: `${dirs.LegacyDownloadDir}/${name}.pdf`,
  };
  const file = await ReactNativeBlobUtil.config({ addAndroidDownloads: download }).fetch('GET', url);
  console.log('Saved', file.path());
}
