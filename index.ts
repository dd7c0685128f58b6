import { AppRegistry, type RootTag } from 'react-native';

import { Root } from '@/containers/App/Root';
import { withGallery } from '@/containers/Gallery';

AppRegistry.registerComponent('quaymart', () => withGallery(Root));

// In the browser nobody starts the registered component but the app itself.
if (typeof document !== 'undefined') {
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication('quaymart', { rootTag, initialProps: {} });
}
