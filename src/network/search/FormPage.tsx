import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { Button, KeyboardRoom } from '../../components';
import { useStyles } from '../../ui/theme';

interface FormPageProps extends ScrollViewProps {
  buttonLabel?: string;
  disabled?: boolean;
  onSearch: () => void;
}

/** A search form, which ends in its button. */
export function FormPage({ buttonLabel, disabled, onSearch, children, ...scrolling }: FormPageProps) {
  const styles = useStyles(getStyles);
  return (
    <KeyboardRoom>
      <ScrollView {...scrolling} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {children}
        <Button size="grande" disabled={disabled} style={styles.button} onPress={() => onSearch()}>
          {buttonLabel}
        </Button>
      </ScrollView>
    </KeyboardRoom>
  );
}

const getStyles = () =>
  StyleSheet.create({ page: { paddingHorizontal: 15, paddingBottom: 20 }, button: { marginTop: 10 } });
