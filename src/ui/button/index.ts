export { Button } from './Button';
export { IconButton } from './IconButton';
export { Touch, TouchArea } from './Touch';
