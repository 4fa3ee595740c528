import { StyleSheet, View } from 'react-native';
import { FormRenderizador } from '../../forms';
import { LoadingScreen, setErrorComponent } from '../../ui/feedback';
import { useStyles } from '../../ui/theme';
import { AccessPage, type AccessPageProps } from './AccessPage';
import type { AccessForm } from './useAccessForm';

interface AccessFormPageProps extends Omit<AccessPageProps, 'scrollRef'> {
  form: AccessForm;
}

/** A step that asks for the answers to a form; its children are what stands below the form. */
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
    // The fields bring a margin of their own; so they end where the buttons do.
    form: { marginHorizontal: -15, marginVertical: -10 },
    buttons: { gap: 12 },
  });
