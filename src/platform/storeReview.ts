/** Lets the phone's store ask for its stars, and tells whether it could. */
export async function askForStoreReview(): Promise<boolean> {
  try {
    const { isAvailableAsync, requestReview } = await import('expo-store-review');
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch (failure) {
    console.log('The store did not ask:', failure);
    return false;
  }
}
