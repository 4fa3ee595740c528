import { StyleSheet, View } from 'react-native';
import { FormRenderizador } from '../../forms';
import { LoadingScreen, setErrorComponent } from '../../ui/feedback';
import { useStyles } from '../../ui/theme';
import { AccessPage, type AccessPageProps } from './AccessPage';
import type { AccessForm } from './useAccessForm';

interface AccessFormPageProps extends Omit<AccessPageProps, 'scrollRef'> {
  form: AccessForm;
}

/** A page with a form. Its children are drawn below the form. */
export function AccessFormPage({ form, children, ...page }: AccessFormPageProps) {
  const styles = useStyles(getStyles);
  if (form.loading) return <LoadingScreen />;
  if (form.failed) return setErrorComponent({ ...form.failed, callback: form.load });
  return (
    <AccessPage {...page} scrollRef={form.params.scrollRef}>
      <View style={styles.form}>
        <FormRenderizador params={form.params} />
      </View>
      <View style={styles.buttons}>{children}</View>
    </AccessPage>
  );
}

const getStyles = () =>
  StyleSheet.create({
    // Cancels the fields' own margin, so that they are as wide as the buttons.
    form: { marginHorizontal: -15, marginVertical: -10 },
    buttons: { gap: 12 },
  });
