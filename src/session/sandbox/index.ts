export { colorSandbox, textoFixoSandbox } from './identity';
export { SandboxStack } from './SandboxStack';
