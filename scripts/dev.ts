/** Hot reload in the browser and on a phone in the same network, with the sandbox beside it. */
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';

import { startSandbox } from '../sandbox/server.ts';

const address = Object.values(networkInterfaces())
  .flat()
  .find((candidate) => candidate?.family === 'IPv4' && !candidate.internal)?.address;
const port = Number(process.env.PORT ?? 4600);

const sandbox = await startSandbox({ port, tlsPort: Number(process.env.TLS_PORT ?? 4643) });
const reachable = `http://${address ?? 'localhost'}:${port}`;
console.log(`Sandbox at ${sandbox.url}, for a phone at ${reachable}`);

const bundler = spawn('npx', ['expo', 'start', '--lan'], {
  stdio: 'inherit',
  env: { ...process.env, SANDBOX_URL: reachable, EXPO_NO_TELEMETRY: '1' },
});
bundler.on('exit', (code) => process.exit(code ?? 0));
