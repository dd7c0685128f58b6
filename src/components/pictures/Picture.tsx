/** A picture over its stand-in, with children on top. */
export { ImageBackground as Picture } from 'expo-image';
