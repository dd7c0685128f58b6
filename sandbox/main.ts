/*
 * Starts the sandbox on a plain and a TLS port and turns a port conflict into a readable message.
 */
import { NEW_PHONE } from './newPhone.ts';
import { startSandbox } from './server.ts';

const port = Number(process.env.PORT ?? 4600);
const tlsPort = Number(process.env.TLS_PORT ?? 4643);

try {
  const { url, tlsUrl } = await startSandbox({
    port,
    tlsPort,
    appDir: 'dist',
    startValues: NEW_PHONE,
  });
  console.log(`The sandbox runs at ${url} and ${tlsUrl}. Ctrl+C ends it.`);
} catch (error) {
  // Any other error is rethrown and keeps its stack trace.
  if (!(error instanceof Error && 'code' in error && error.code === 'EADDRINUSE')) throw error;
  // Names both ports when the error carries none.
  const taken = 'port' in error ? error.port : `${port} or ${tlsPort}`;
  console.error(
    `Port ${taken} is taken: perhaps the sandbox runs already. Settings PORT and TLS_PORT choose others.`,
  );
  process.exitCode = 1;
}
