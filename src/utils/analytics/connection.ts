interface Connection {
  /** The sign-in provider that the store holds. */
  getProvider(): string | undefined;
  /** The route the user looks at. */
  getCurrentRoute(): { name: string; params?: object } | undefined;
}

let connection: Connection = {
  getProvider: () => undefined,
  getCurrentRoute: () => undefined,
};

/** Called once at start-up, by the module that knows store and navigation. */
export const connectAnalytics = (connected: Connection) => {
  connection = connected;
};

export const getProvider = () => connection.getProvider();
export const getCurrentRoute = () => connection.getCurrentRoute();
