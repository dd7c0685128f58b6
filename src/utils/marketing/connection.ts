import type { HttpClient } from '../http';

interface Connection {
  getAuth(): { provider: string; user: { email: string } };
  http: Pick<HttpClient, 'get'>;
}

let connect: (connection: Connection) => void;
const connected = new Promise<Connection>((resolve) => {
  connect = resolve;
});

/** Called once at start-up, by the module that makes the store. */
export const connectMarketing = (connection: Connection) => connect(connection);

/** The tracker exists before the store does and waits for it when it first needs it. */
export const connection = () => connected;
