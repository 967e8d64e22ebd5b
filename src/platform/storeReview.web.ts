export async function askForStoreReview(): Promise<boolean> {
  return false;
}
