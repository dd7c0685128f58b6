import { generate } from 'selfsigned';

type Certificate = { key: string; cert: string };

let certificate: Promise<Certificate> | undefined;

/** For this machine, and for an emulator that reaches it as 10.0.2.2. */
const createCertificate = async (): Promise<Certificate> => {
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
};

/** One for all sandboxes of a process. */
export const getCertificate = () => (certificate ??= createCertificate());
