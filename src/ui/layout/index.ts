export { Sans } from '../text/Sans';
export { Col, Row } from './Row';
export { Screen } from './Screen';
