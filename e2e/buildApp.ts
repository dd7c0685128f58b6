/*
 * Its default export starts the build and drops whatever it returns.
 */
import { buildApp } from '../scripts/buildApp.ts';

export default () => void buildApp();
