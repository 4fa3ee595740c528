export { KeyboardRoom } from '../../platform/keyboard/KeyboardRoom';
export { DashedRule } from './DashedRule';
export { FooterBar } from './FooterBar';
export { LabelledValue } from './LabelledValue';
export { PictureScroll } from './PictureScroll';
export { Col, Row } from './Row';
export { Screen } from './Screen';
export { UpperPart } from './UpperPart';
export { useLineShare } from './useLineShare';
