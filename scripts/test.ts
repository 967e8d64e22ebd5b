import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromiumPath } from './chromium.ts';
import { ownFolder } from './ownFolder.ts';

/** Everything that must hold, in one go and side by side. The last line counts all that ran. */
const reports = ownFolder();
let passed = 0;
let failed = 0;

function count(name: string, ok: boolean): void {
  ok ? passed++ : failed++;
  console.log(`${ok ? '✓' : '✗'} ${name}`);
}

/** What a command prints comes in one piece at its end, since others run beside it. */
function run(command: string, ...args: string[]): Promise<boolean> {
  return new Promise((done) => {
    const tool = spawn('npx', [command, ...args], { stdio: ['ignore', 'pipe', 'pipe'] });
    const printed: Buffer[] = [];
    for (const stream of [tool.stdout, tool.stderr]) stream.on('data', (part) => printed.push(part));
    tool.on('close', (code) => {
      process.stdout.write(Buffer.concat(printed));
      done(code === 0);
    });
  });
}

async function check(name: string, command: string, ...args: string[]): Promise<void> {
  count(name, await run(command, ...args));
}

/** Runs a set of tests and adds its numbers; a set that could not even start counts as one failure. */
async function runTests(name: string, ...args: string[]): Promise<void> {
  const file = join(reports, `${name}.json`);
  const ok = await run(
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

chromiumPath();
await Promise.all([
  check('types', 'tsc', '--noEmit'),
  check('lint', 'biome', 'check', '--diagnostic-level=warn'),
  check('web build', 'tsx', 'scripts/build.ts', 'web'),
  check('Android and iOS bundles', 'tsx', 'scripts/build.ts', 'android', 'ios'),
  runTests('unit'),
]);
await runTests('journeys', '--config', 'journeys/vitest.config.mts');

rmSync(reports, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
