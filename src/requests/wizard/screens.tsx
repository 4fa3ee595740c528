import { ErrorComponent, LoadingOpacity } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { findConfigFormulario, findTitulo, hasEntradasMultiplas } from './accessors';
import { BreadcrumbSolicitacao } from './BreadcrumbSolicitacao';
import type { TemplateSolicitacaoRoutes } from './routes';
import { ComponentFormularioSolicitacao } from './steps/Formulario';
import { handlerComponent } from './steps/handlerComponent';
import { ComponentMultiplasEntradasSolicitacao } from './steps/MultiplasEntradas';
import type { TemplateSolicitacaoParams } from './types';
import { useConfigTemplateSolicitacao } from './useConfigTemplateSolicitacao';
import { useTemplateSolicitacao } from './useTemplateSolicitacao';
import { WizardPage } from './WizardPage';

type Props<Name extends keyof TemplateSolicitacaoRoutes> = StackScreenProps<TemplateSolicitacaoRoutes, Name>;

/** Loads the template and shows its first step. */
export function TemplateSolicitacao(params: TemplateSolicitacaoParams) {
  const { loadingConfig, isConfigured, getFirstStep, fetchConfig } = useConfigTemplateSolicitacao(params);
  if (!isConfigured) {
    const content = loadingConfig ? <LoadingOpacity carregando /> : <ErrorComponent callback={fetchConfig} />;
    return <WizardPage>{content}</WizardPage>;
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

/** The form of the chosen kind, or one more entry of a list. */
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
