export { timer } from './timer';
