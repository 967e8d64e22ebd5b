import { mkdirSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

const ALL = '.cache/running';

/** An empty folder for what this process makes. Those of processes that were broken off go. */
export function ownFolder(): string {
  mkdirSync(ALL, { recursive: true });
  for (const name of readdirSync(ALL)) {
    if (!isRunning(Number.parseInt(name, 10))) rmSync(join(ALL, name), { recursive: true, force: true });
  }
  return mkdtempSync(join(ALL, `${process.pid}-`));
}

function isRunning(id: number): boolean {
  try {
    return process.kill(id, 0);
  } catch (error) {
    // Somebody else's.
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}
