/** Only Android can hand a picture to an app of our choice. False: send the text alone. */
export async function sharePictureOnWhatsApp(_pictureUrl: string, _message: string): Promise<boolean> {
  return false;
}
