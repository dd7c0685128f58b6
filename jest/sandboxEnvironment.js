/**
 * Starts a sandbox on a free port before any module of the test loads, so that
 * the app under test is configured with its address. Chosen by the docblock
 * "@jest-environment ./jest/sandboxEnvironment.js"; the test finds the address in
 * `process.env.SANDBOX_URL` and speaks to its switches under "/sandbox/…".
 */
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

module.exports = class SandboxEnvironment extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    const { startSandbox } = await import('../sandbox/server.ts');
    this.sandbox = await startSandbox({ port: 0, tlsPort: 0, generated: 0 });
    this.global.process.env.SANDBOX_URL = this.sandbox.url;
    // The sign-in client warns of every endpoint that is not its maker's.
    this.global.LOG_LEVEL = 'ERROR';
    this.clearTimersLater();
  }

  /** Timers of minutes (the sign-in client waits for codes) would keep the tests from ending. */
  clearTimersLater() {
    const { setTimeout, setInterval } = this.global;
    this.timers = [];
    const remembering = (set) =>
      Object.assign((...args) => {
        const timer = set(...args);
        this.timers.push(new WeakRef(timer));
        return timer;
      }, set);
    this.global.setTimeout = remembering(setTimeout);
    this.global.setInterval = remembering(setInterval);
  }

  async teardown() {
    await this.sandbox?.close();
    for (const timer of this.timers ?? []) clearTimeout(timer.deref());
    await super.teardown();
  }
};
