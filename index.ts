import { AppRegistry } from 'react-native';

import { Root } from '@/containers/App/Root';

AppRegistry.registerComponent('quaymart', () => Root);

// In the browser nobody starts the registered component but the app itself.
if (typeof document !== 'undefined') {
  AppRegistry.runApplication('quaymart', { rootTag: document.getElementById('root')! });
}
