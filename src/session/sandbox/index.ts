export { SandboxStack } from './SandboxStack';
