export { KeyboardRoom } from '../../platform/keyboard/KeyboardRoom';
export { Sans } from '../text/Sans';
export { DashedRule } from './DashedRule';
export { Col, Row } from './Row';
export { Screen } from './Screen';
