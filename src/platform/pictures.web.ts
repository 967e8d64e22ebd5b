/** A browser looks after its own. */
export async function clearPictures(): Promise<void> {}
