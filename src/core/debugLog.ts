import { withoutSecrets } from './withoutSecrets';

const entries: string[] = [];

/** Notes something for whoever looks into a fault. Never fails. */
export function writeLogsNew(entry: Record<string, unknown>): void {
  entries.push(JSON.stringify(withoutSecrets(entry)));
  if (entries.length > 1000) entries.shift();
}

/** The whole log as JSON records with a comma between them. */
export async function readData(): Promise<string | null> {
  return entries.join(',');
}
