import { StyleSheet, View } from 'react-native';
import { WebView } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useStyles } from '../../ui/theme';
import { ButtonSolicitacao } from './ButtonSolicitacao';
import type { TemplateSolicitacaoRoutes } from './routes';
import { useTemplateSolicitacao } from './useTemplateSolicitacao';
import { WizardPage } from './WizardPage';

/** The instructions are the operator's own HTML; where they set no type, they get a readable one. */
const toPage = (instrucoes = '') =>
  `<html><meta name="viewport" content="width=device-width, initial-scale=1">` +
  `<style>body{font-family:sans-serif;line-height:1.5}</style>${instrucoes}</html>`;

export function InformativoTipoSolicitacao({
  route,
}: StackScreenProps<TemplateSolicitacaoRoutes, 'InformativoTipoSolicitacao'>) {
  const styles = useStyles(getStyles);
  const { getConfigStep, goToForm, goToNextStep } = useTemplateSolicitacao(route.params.step);
  const { step, titulo, data } = getConfigStep;
  const goOn = () => (data?.formulario?.idForm ? goToForm() : goToNextStep());
  return (
    <WizardPage title={titulo}>
      <View style={styles.page}>
        <WebView source={{ html: toPage(data?.instrucoes) }} />
      </View>
      <ButtonSolicitacao step={step} label="PRÓXIMO" callback={goOn} />
    </WizardPage>
  );
}

const getStyles = () => StyleSheet.create({ page: { flex: 1, paddingHorizontal: 15 } });
