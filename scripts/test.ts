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

/**
 * Runs a package's own script: Windows starts its command only through a shell. What it prints comes in one piece at
 * its end, since others run beside it.
 */
function run(script: string, ...args: string[]): Promise<boolean> {
  return new Promise((done) => {
    const tool = spawn(process.execPath, [`node_modules/${script}`, ...args], {
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const printed: Buffer[] = [];
    for (const stream of [tool.stdout, tool.stderr]) stream.on('data', (part) => printed.push(part));
    tool.on('close', (code) => {
      process.stdout.write(Buffer.concat(printed));
      done(code === 0);
    });
  });
}

async function check(name: string, script: string, ...args: string[]): Promise<void> {
  count(name, await run(script, ...args));
}

/** Runs a set of tests and adds its numbers; a set that could not even start counts as one failure. */
async function runTests(name: string, ...args: string[]): Promise<void> {
  const file = join(reports, `${name}.json`);
  const ok = await run(
    'vitest/vitest.mjs',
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
  check('types', 'typescript/bin/tsc', '--noEmit'),
  check('lint', '@biomejs/biome/bin/biome', 'check', '--diagnostic-level=warn'),
  check('web build', 'tsx/dist/cli.mjs', 'scripts/build.ts', 'web'),
  check('Android and iOS bundles', 'tsx/dist/cli.mjs', 'scripts/build.ts', 'android', 'ios'),
  runTests('unit'),
]);
await runTests('journeys', '--config', 'journeys/vitest.config.mts');

rmSync(reports, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
