export function needsStoragePermission(): boolean {
  return false;
}
