import { StyleSheet } from 'react-native';
import { useSelector } from '../../../core/store';
import { Button } from '../../../ui/button';
import { SvgIcon } from '../../../ui/icons';
import { Row } from '../../../ui/layout';
import { applyAlpha, getColors, getEstiloBotaoSecundario, useStyles } from '../../../ui/theme';

function ArrowBack() {
  return <SvgIcon name="arrow_back" fill={useSelector(getEstiloBotaoSecundario)?.corTextoBotaoSecundario} />;
}

const ArrowForward = () => <SvgIcon name="arrow_forward" fill={getColors().branco} />;

/** The buttons for the previous and the next question, always visible. */
export function StepButtons({ onPrevious, onNext }: { onPrevious: () => void; onNext: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <Row style={styles.bar}>
      <Button size="grande" variant="secundarioBorda" Icon={ArrowBack} style={styles.button} onPress={onPrevious}>
        ANTERIOR
      </Button>
      <Button decides size="grande" Icon={ArrowForward} iconPosition="right" style={styles.button} onPress={onNext}>
        PRÓXIMO
      </Button>
    </Row>
  );
}

const getStyles = () => {
  const { branco, preto00 } = getColors();
  return StyleSheet.create({
    bar: {
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 12,
      backgroundColor: branco,
      boxShadow: `0 -2px 6px ${applyAlpha(preto00, 10)}`,
    },
    button: { flex: 1 },
  });
};
