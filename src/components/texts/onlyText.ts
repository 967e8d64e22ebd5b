/** Leaves out a record that the service has sent in place of a text: React would give up the whole page for it. */
export function onlyText(value?: string | number | null): string | number | undefined {
  return typeof value === 'object' ? undefined : value;
}
