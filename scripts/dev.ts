import { spawn } from 'node:child_process';
import { choosePort } from './port.ts';

/** The bundler with live reload, for the browser and the emulator of this machine. */
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const args = ['expo', 'start', '--web', '--localhost', '--port', String(await choosePort())];
spawn('npx', args, { env, stdio: 'inherit' }).on('exit', (code) => {
  process.exitCode = code ?? 1;
});
