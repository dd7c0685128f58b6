import { generate } from 'selfsigned';

/** For this machine, and for an emulator that reaches it as 10.0.2.2. */
export async function createCertificate(): Promise<{ key: string; cert: string }> {
  const { private: key, cert } = await generate([{ name: 'commonName', value: 'localhost' }], {
    extensions: [
      {
        name: 'subjectAltName',
        altNames: [
          { type: 2, value: 'localhost' },
          { type: 7, ip: '127.0.0.1' },
          { type: 7, ip: '10.0.2.2' },
        ],
      },
    ],
  });
  return { key, cert };
}
