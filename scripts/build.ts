import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { packageNotices } from './notices.ts';
import { cutIntoParts } from './parts.ts';

/** The licences of pictures and fonts ask to go wherever these go. */
const NOTICES = 'NOTICES.md';

const INPUTS = [
  NOTICES,
  'src',
  'public',
  'patches',
  'scripts/notices.ts',
  'scripts/parts.ts',
  'metro.config.cjs',
  'app.json',
  'package-lock.json',
  'tsconfig.json',
];

/** Where the web build goes. */
export const OUT = process.env.OUT ?? 'dist';
/** Where the phones' bundles go, which nothing serves. */
export const PHONE_OUT = '.cache/phone';

/** In a web build, until its notices are written: the files that it was made from. */
const MODULES = 'modules.txt';

/** Makes the bundles of the named platforms; needs no internet. */
export async function build(platforms: string[], out?: string): Promise<void> {
  const isWeb = platforms.includes('web');
  const folder = out ?? (isWeb ? OUT : PHONE_OUT);
  await bundle(platforms, folder);
  if (!isWeb) return;
  cutIntoParts(folder);
  const modules = join(folder, MODULES);
  const packages = packageNotices(readFileSync(modules, 'utf8').split('\n'));
  writeFileSync(join(folder, NOTICES), readFileSync(NOTICES, 'utf8') + packages);
  rmSync(modules);
}

/** The same, as the bundler leaves it. */
export function bundle(platforms: string[], out: string, project = '.'): Promise<void> {
  const isWeb = platforms.includes('web');
  const args = ['expo', 'export', '--output-dir', resolve(out), ...platforms.flatMap((name) => ['-p', name])];
  // The text that a release turns into Hermes' bytecode, which Node can't run.
  if (!isWeb) args.push('--no-bytecode', '--no-minify');
  // On the web each kilobyte is waited for, so what nobody imports is left out.
  const forWeb = {
    EXPO_UNSTABLE_TREE_SHAKING: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    MODULES_LIST: resolve(out, MODULES),
  };
  const env = { ...process.env, ...(isWeb && forWeb), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
  return new Promise((done, fail) => {
    const tool = spawn('npx', args, { cwd: project, env, stdio: ['ignore', 'inherit', 'inherit'] });
    tool.on('error', fail);
    tool.on('exit', (code) => (code === 0 ? done() : fail(new Error(`The build ended with code ${code}.`))));
  });
}

function newest(path: string): number {
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

/** Builds the web app unless the last build is newer than everything that it is made from. */
export async function buildWhenNeeded(out = OUT): Promise<void> {
  const built = join(out, 'index.html');
  if (existsSync(built) && statSync(built).mtimeMs > Math.max(...INPUTS.map(newest))) return;
  await build(['web'], out);
}

if (import.meta.url === `file://${process.argv[1]}`) {
  await build(process.argv.slice(2));
}
