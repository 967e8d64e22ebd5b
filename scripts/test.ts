import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from './build.ts';
import { chromiumPath } from './chromium.ts';

/** Everything that must hold, in one go. The last line counts all that ran. */
const reports = mkdtempSync(join(tmpdir(), 'kelvo-test-'));
let passed = 0;
let failed = 0;

function count(name: string, ok: boolean): void {
  ok ? passed++ : failed++;
  console.log(`${ok ? '✓' : '✗'} ${name}`);
}

function run(command: string, ...args: string[]): boolean {
  return spawnSync('npx', [command, ...args], { stdio: 'inherit' }).status === 0;
}

/** Runs a set of tests and adds its numbers; a set that could not even start counts as one failure. */
function runTests(name: string, ...args: string[]): void {
  const file = join(reports, `${name}.json`);
  const ok = run(
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${file}`,
    ...args,
  );
  try {
    const report = JSON.parse(readFileSync(file, 'utf8'));
    passed += report.numPassedTests;
    failed += report.numFailedTests;
    if (!ok && report.numFailedTests === 0) count(name, false);
  } catch {
    count(name, false);
  }
}

async function bundles(name: string, ...platforms: string[]): Promise<void> {
  try {
    await build(platforms, platforms.includes('web') ? undefined : join(reports, 'phone'));
    count(name, true);
  } catch {
    count(name, false);
  }
}

count('types', run('tsc', '--noEmit'));
count('lint', run('biome', 'check', '--diagnostic-level=warn'));
runTests('unit');
await bundles('web build', 'web');
await bundles('Android and iOS bundles', 'android', 'ios');
chromiumPath();
runTests('journeys', '--config', 'journeys/vitest.config.mts');

rmSync(reports, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
