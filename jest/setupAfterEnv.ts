import '@shopify/flash-list/jestSetup';
import { configure } from '@testing-library/react-native';

// A busy machine answers late.
configure({ asyncUtilTimeout: 10_000 });
