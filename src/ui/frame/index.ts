export { Frame } from './Frame';
export { ScreenFrame } from './ScreenFrame';
