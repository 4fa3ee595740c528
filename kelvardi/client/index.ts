export { type Credencial, getCredencialTemporaria } from './credentials';
export { getEnviroment } from './environments';
export { sendLog } from './log';
export { getURLAssinada, signDocs } from './signing';
