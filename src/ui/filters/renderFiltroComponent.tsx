import { BeneficiarioFiltroComponent } from './BeneficiarioFiltroComponent';
import { CheckboxFiltroComponent, ContratoFiltroComponent } from './CheckboxFiltroComponent';
import { FiltroPorPeriodo } from './FiltroPorPeriodo';
import { RadioFiltroComponent } from './RadioFiltroComponent';
import type { FiltroCallback, FiltroComponent } from './records';

interface RenderFiltroOptions {
  /** Gets every new choice. */
  callback: FiltroCallback;
  idFuncionalidade?: string | null;
  exibirValorPadrao?: boolean;
}

/** What a filter is chosen with. */
export function renderFiltroComponent(
  filtro: FiltroComponent,
  { callback, idFuncionalidade, exibirValorPadrao }: RenderFiltroOptions,
) {
  switch (filtro.tipo) {
    case 'radio':
      return (
        <RadioFiltroComponent
          {...filtro}
          key={filtro.id}
          callback={callback}
          exibirValorPadrao={Boolean(exibirValorPadrao)}
        />
      );
    case 'periodo':
      return (
        <FiltroPorPeriodo
          key={filtro.id}
          title={filtro.titulo}
          filtroAtivo={filtro.selecionado}
          onSelectDate={(periodo) => callback(filtro.id, periodo)}
        />
      );
    case 'checkbox':
      return <CheckboxFiltroComponent {...filtro} key={filtro.id} callback={callback} />;
    case 'beneficiario':
      return (
        <BeneficiarioFiltroComponent
          {...filtro}
          key={filtro.id}
          callback={callback}
          idFuncionalidade={idFuncionalidade}
        />
      );
    case 'contrato':
      return <ContratoFiltroComponent {...filtro} key={filtro.id} callback={callback} />;
    default:
      return null;
  }
}
