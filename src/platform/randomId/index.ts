/** A random UUID of version 4. */
export { randomUUID } from 'expo-crypto';
