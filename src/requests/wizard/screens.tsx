import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DinamicHeader, ErrorComponent, KeyboardRoom, LoadingOpacity, WebView } from '../../components';
import { mensagensPadrao } from '../../core/messages';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { useStyles } from '../../ui/theme';
import { ClosingPage } from '../ClosingPage';
import { findConfigFormulario, findTitulo, hasEntradasMultiplas } from './accessors';
import { BreadcrumbSolicitacao } from './BreadcrumbSolicitacao';
import { ButtonSolicitacao } from './ButtonSolicitacao';
import type { TemplateSolicitacaoRoutes } from './routes';
import { getSendingSolicitacao } from './slice';
import { ComponentFormularioSolicitacao } from './steps/Formulario';
import { handlerComponent } from './steps/handlerComponent';
import { ComponentMultiplasEntradasSolicitacao } from './steps/MultiplasEntradas';
import type { TemplateSolicitacaoParams } from './types';
import { useConfigTemplateSolicitacao } from './useConfigTemplateSolicitacao';
import { useTemplateSolicitacao } from './useTemplateSolicitacao';

type Props<Name extends keyof TemplateSolicitacaoRoutes> = StackScreenProps<TemplateSolicitacaoRoutes, Name>;

interface WizardPageProps {
  title?: string;
  breadcrumb?: ReactNode;
  children: ReactNode;
}

/** The page of a step. A loading view covers all of it while the request is sent. */
function WizardPage({ title, breadcrumb, children }: WizardPageProps) {
  const sending = useSelector(getSendingSolicitacao);
  return (
    <Screen>
      <DinamicHeader title={title} />
      {breadcrumb}
      <KeyboardRoom>{children}</KeyboardRoom>
      <LoadingOpacity carregando={sending} />
    </Screen>
  );
}

/** Loads the template and shows its first step. */
export function TemplateSolicitacao(params: TemplateSolicitacaoParams) {
  const { loadingConfig, isConfigured, isOutdated, getFirstStep, fetchConfig } = useConfigTemplateSolicitacao(params);
  if (!isConfigured) {
    const content = loadingConfig ? <LoadingOpacity carregando /> : <ErrorComponent callback={fetchConfig} />;
    return <WizardPage>{content}</WizardPage>;
  }
  // Here, before the member fills in steps that could never be sent.
  if (isOutdated) {
    const { tituloVersaoAntiga, mensagemVersaoAntiga } = mensagensPadrao;
    return (
      <WizardPage title={getFirstStep.titulo}>
        <ErrorComponent titulo={tituloVersaoAntiga} mensagem={mensagemVersaoAntiga} />
      </WizardPage>
    );
  }
  return (
    <WizardPage title={getFirstStep.titulo} breadcrumb={<BreadcrumbSolicitacao step={0} />}>
      {handlerComponent(getFirstStep)}
    </WizardPage>
  );
}

export function StepTemplateSolicitacao({ route }: Props<'StepTemplateSolicitacao'>) {
  const record = useTemplateSolicitacao(route.params.step).getConfigStep;
  return (
    <WizardPage title={findTitulo(record)} breadcrumb={<BreadcrumbSolicitacao step={record.step} />}>
      {handlerComponent(record)}
    </WizardPage>
  );
}

/** The operator's instructions as a page, with a readable font unless they set one themselves. */
const toPage = (instrucoes = '') =>
  `<html><meta name="viewport" content="width=device-width, initial-scale=1">` +
  `<style>body{font-family:sans-serif;line-height:1.5}</style>${instrucoes}</html>`;

export function InformativoTipoSolicitacao({ route }: Props<'InformativoTipoSolicitacao'>) {
  const styles = useStyles(getStyles);
  const { getConfigStep, goToForm, goToNextStep } = useTemplateSolicitacao(route.params.step);
  const { step, titulo, data } = getConfigStep;
  const hasForm = data?.formulario?.idForm;
  return (
    <WizardPage title={titulo}>
      <View style={styles.page}>
        <WebView source={{ html: toPage(data?.instrucoes) }} />
      </View>
      <ButtonSolicitacao
        step={step}
        label={hasForm ? 'PRÓXIMO' : undefined}
        callback={() => (hasForm ? goToForm() : goToNextStep())}
      />
    </WizardPage>
  );
}

/** The form of the chosen kind of request, or a further entry in a list. */
export function FormularioSolicitacao({ route }: Props<'FormularioSolicitacao'>) {
  const record = useTemplateSolicitacao(route.params.step).getConfigStep;
  const form = findConfigFormulario(record);
  const breadcrumb = !hasEntradasMultiplas(form) && <BreadcrumbSolicitacao step={record.step} formPage />;
  return (
    <WizardPage title={form?.titulo} breadcrumb={breadcrumb}>
      <ComponentFormularioSolicitacao record={record} />
    </WizardPage>
  );
}

export function MultiplasEntradasSolicitacao({ route }: Props<'MultiplasEntradasSolicitacao'>) {
  const record = useTemplateSolicitacao(route.params.step).getConfigStep;
  const breadcrumb = <BreadcrumbSolicitacao step={record.step} formPage />;
  return (
    <WizardPage title={findConfigFormulario(record)?.titulo} breadcrumb={breadcrumb}>
      <ComponentMultiplasEntradasSolicitacao record={record} />
    </WizardPage>
  );
}

/** The template has already been cleared, so the texts are passed in the route. */
export const EncerramentoSolicitacao = ({ route }: Props<'EncerramentoSolicitacao'>) => (
  <ClosingPage {...route.params} />
);

const getStyles = () => StyleSheet.create({ page: { flex: 1, paddingHorizontal: 15 } });
