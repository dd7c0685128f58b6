/*
 * Builds the app before loading the sandbox; a static import would run first.
 */
import { buildConfiguredApp } from './buildApp.ts';

buildConfiguredApp();
await import('../sandbox/main.ts');
