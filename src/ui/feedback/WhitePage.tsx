import { StyleSheet } from 'react-native';
import { getConfigFuncionalidade, type ScreenProps } from '../../core/functionalities/routeParams';
import { Col } from '../layout';
import { Sans } from '../text';
import { useStyles } from '../theme/useStyles';

/** Stands in for a functionality that has no screens yet. */
export function WhitePage(props: ScreenProps) {
  const styles = useStyles(getStyles);
  const text = `${getConfigFuncionalidade(props).nome ?? ''} Page!`;
  return (
    <Col flex style={styles.page}>
      <Sans>{text}</Sans>
    </Col>
  );
}

const getStyles = () =>
  StyleSheet.create({
    page: { backgroundColor: '#fff' },
  });
