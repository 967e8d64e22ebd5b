import { spawn } from 'node:child_process';

/** The bundler with live reload, for the browser and for a phone on the same network. */
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const args = ['expo', 'start', '--web', '--port', process.env.PORT ?? '8080'];
spawn('npx', args, { env, stdio: 'inherit' }).on('exit', (code) => {
  process.exitCode = code ?? 1;
});
