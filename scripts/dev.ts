import { spawn } from 'node:child_process';
import { welcome } from '../service/main.ts';
import { choosePort } from './port.ts';

/** The bundler with live reload, for the browser and the emulator of this machine. */
const port = await choosePort();
console.log(welcome(`http://localhost:${port}`));
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_QR_CODE: '1' };
const args = ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(port)];
spawn(process.execPath, args, { env, stdio: 'inherit' }).on('exit', (code) => {
  process.exitCode = code ?? 1;
});
