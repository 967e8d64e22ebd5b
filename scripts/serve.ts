import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { startService } from '../service/main.ts';
import { OUT } from './build.ts';
import { choosePort } from './port.ts';

/** Serves the built app and the local service on one loopback address. */
export async function serve(port: number): Promise<void> {
  const service = await startService({
    port,
    app: OUT,
    control: process.env.CONTROL === '1',
  });
  console.log(service.welcome);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  if (!existsSync(join(OUT, 'index.html'))) console.warn('Nothing is built yet: npm run build');
  await serve(await choosePort());
}
