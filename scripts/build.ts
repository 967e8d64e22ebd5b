import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { packageNotices } from './notices.ts';
import { ownFolder } from './ownFolder.ts';
import { cutIntoParts } from './parts.ts';

/** The licences of pictures and fonts ask to go wherever these go. */
const NOTICES = 'NOTICES.md';

const INPUTS = [
  NOTICES,
  'src',
  'public',
  'patches',
  'scripts/build.ts',
  'scripts/notices.ts',
  'scripts/parts.ts',
  'metro.config.cjs',
  'app.json',
  'app.config.ts',
  'package-lock.json',
  'tsconfig.json',
];

/** Where the web build goes. */
export const OUT = process.env.OUT ?? 'dist';
/** Where the phones' bundles go, which nothing serves. */
export const PHONE_OUT = '.cache/phone';

/** In a web build, until its notices are written: the files that it was made from. */
const MODULES = 'modules.txt';
/** In a finished build: what tells it from one of other code or settings. */
const STAMP = 'made-from.txt';

/** Makes the bundles of the named platforms; needs no internet. */
export async function build(platforms: string[]): Promise<void> {
  const folder = folderOf(platforms);
  const stamp = stampOf(platforms);
  // Apart, so that two builds at once don't mix, and one that is broken off leaves the last one whole.
  const own = ownFolder();
  const made = join(own, 'new');
  try {
    await bundle(platforms, made);
    if (platforms.includes('web')) finishWeb(made);
    writeFileSync(join(made, STAMP), stamp);
    try {
      renameSync(folder, join(own, 'old'));
    } catch {
      // There is none, or a container has it from its image: that can't be moved, only deleted. The stamp goes first,
      // so that half of it never counts as a build.
      rmSync(join(folder, STAMP), { force: true });
      rmSync(folder, { recursive: true, force: true });
    }
    renameSync(made, folder);
    console.log(`Now in ${folder}/`);
  } finally {
    rmSync(own, { recursive: true, force: true });
  }
}

function finishWeb(folder: string): void {
  cutIntoParts(folder);
  const modules = join(folder, MODULES);
  const packages = packageNotices(readFileSync(modules, 'utf8').split('\n'));
  writeFileSync(join(folder, NOTICES), readFileSync(NOTICES, 'utf8') + packages);
  rmSync(modules);
}

function folderOf(platforms: string[]): string {
  return platforms.includes('web') ? OUT : PHONE_OUT;
}

/** The same, as the bundler leaves it. */
export function bundle(platforms: string[], out: string, project = '.'): Promise<void> {
  const isWeb = platforms.includes('web');
  const args = ['export', '--output-dir', resolve(out), ...platforms.flatMap((name) => ['-p', name])];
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
    // Its own script: Windows starts what lies in node_modules/.bin only through a shell.
    const tool = spawn(process.execPath, [resolve('node_modules/expo/bin/cli'), ...args], {
      cwd: project,
      env,
      stdio: ['ignore', 'inherit', 'inherit'],
    });
    // Deep in its work it would hear of Ctrl-C only at the end.
    const breakOff = () => {
      tool.kill('SIGKILL');
      process.exit(130);
    };
    process.once('SIGINT', breakOff);
    tool.on('error', fail);
    tool.on('exit', (code) => {
      process.off('SIGINT', breakOff);
      code === 0 ? done() : fail(new Error(`The build ended with code ${code}.`));
    });
  });
}

function stampOf(platforms: string[]): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const stamp = createHash('sha256').update(JSON.stringify([platforms, settings.sort()]));
  const settingsFiles = readdirSync('.').filter((name) => name.startsWith('.env'));
  for (const path of [...INPUTS, ...settingsFiles].flatMap(filesIn)) {
    stamp.update(`\n${path}\n`).update(readFileSync(path));
  }
  return stamp.digest('hex');
}

function filesIn(path: string): string[] {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)));
}

/** Makes them unless the last build was made from the same code and settings. */
export async function buildWhenNeeded(platforms = ['web']): Promise<void> {
  const stamp = join(folderOf(platforms), STAMP);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === stampOf(platforms)) return;
  await build(platforms);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await build(process.argv.slice(2));
}
