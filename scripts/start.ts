import { buildApp } from './buildApp.ts';

buildApp();
await import('../sandbox/main.ts');
