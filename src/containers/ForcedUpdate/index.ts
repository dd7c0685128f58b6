export { ShouldUpdate } from './ShouldUpdate';
export { UpdateNeededSplash } from './UpdateNeededSplash';
