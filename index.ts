import 'expo';
// Listens for links and changes of the app's state before anything is drawn.
import '@/utils/marketing';

import { AppRegistry, LogBox, type RootTag } from 'react-native';

import { Root } from '@/containers/App/Root';
import { withShowroom } from '@/containers/Showroom';

AppRegistry.registerComponent('quaymart', () => withShowroom(Root));
LogBox.ignoreAllLogs();

// On Android the native side starts the registered component; in a browser this code has to.
if (typeof document !== 'undefined') {
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication('quaymart', { rootTag, initialProps: {} });
}
