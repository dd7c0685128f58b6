import '@shopify/flash-list/jestSetup';
import { cleanup, configure } from '@testing-library/react-native/pure';

// A busy machine answers late.
configure({ asyncUtilTimeout: 10_000 });

// Unmounts as soon as a test ends. The library's own hook waits a turn of the event loop first, in
// which a pending frame or answer would update the screen outside of act().
afterEach(cleanup);
