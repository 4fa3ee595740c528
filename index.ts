import { startApplication } from './src/app/entry';
import { start } from './src/platform/start';

start(() => startApplication());
