const WEB = ['http', 'https'];

/** Whether an address is a web address or has one of the schemes that the caller expects. */
export function mayOpen(address: string, schemes: readonly string[] = []): boolean {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase();
  return scheme !== undefined && [...WEB, ...schemes].includes(scheme);
}
