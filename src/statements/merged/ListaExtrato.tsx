import { LoadingOpacity, ScreenFrame } from '../../components';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig } from '../../core/hooks';
import { navigateByName } from '../../core/navigation/service';
import { useSelector } from '../../core/store';
import { useOpenTemplateSolicitacao } from '../../requests';
import { getFinalizadoTemplateSolicitacao } from '../../requests/wizard/slice';
import { FiltroPeriodo } from '../../ui/filters/FiltroPeriodo';
import { useScrolledHeader } from '../../ui/header';
import { useRefresh } from '../../ui/hooks';
import { ListByContrato, ListByContratoSkeleton } from '../../ui/records';
import { keyOf } from './model';
import type { ParametrosExtrato, TipoExtrato } from './types';
import { useListaExtrato } from './useListaExtrato';

interface ListaExtratoProps<Registro> {
  tipo: TipoExtrato<Registro>;
  title?: string;
  /** Shown in the header once the title has scrolled away; by default the name from the configuration. */
  headerTitle?: string;
}

/** The first screen of refunds and of authorisations. */
export function ListaExtrato<Registro extends object>({ tipo, title, headerTitle }: ListaExtratoProps<Registro>) {
  const { idFuncionalidade, names, labelNovo, Row } = tipo;
  const config = useConfig<ParametrosExtrato>(idFuncionalidade, { fetchOnOpen: true, clearOnClose: true });
  const { configFuncionalidade, parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = config;
  const lista = useListaExtrato(tipo, config);
  const extratos = lista.data?.extratos ?? [];
  const { isStale } = lista;
  const finalizado = useSelector(getFinalizadoTemplateSolicitacao);
  const openWizard = useOpenTemplateSolicitacao(idFuncionalidade);
  const { getInfoFuncionalidade } = useFuncionalidade(idFuncionalidade);
  const scrolled = useScrolledHeader(headerTitle ?? configFuncionalidade?.nome ?? getInfoFuncionalidade()?.nome);
  const { refreshControl } = useRefresh(lista.refresh);

  const novo = parametros?.[names.permiteNovo] && {
    idTemplateSolicitacao: parametros.idTemplateSolicitacao,
    idFuncionalidade,
    idTipoOcorrencia: parametros.idTipoOcorrencia,
    configFuncionalidade,
  };
  const headerOptions = [
    ...(novo ? [{ icone: 'Dash_add', label: labelNovo, screen: 'TemplateSolicitacaoStack', payload: novo }] : []),
    {
      icone: 'Dash_historico',
      label: 'Histórico',
      ...tipo.historico(lista.data?.extratosInicial ?? [], { isStale }),
    },
  ];
  const empty = {
    titulo: textos?.paginaVaziaTitulo,
    mensagem: textos?.paginaVaziaTexto,
    ...(novo && { textoBotao: textos?.[names.labelBotaoNovo] || labelNovo, callback: () => openWizard(novo) }),
  };
  const filter = Boolean(parametros?.exibeFiltroPeriodo) && (
    <FiltroPeriodo
      filtroAtivo={lista.filtroAtivo}
      handleDataFiltro={tipo.handleDataFiltro}
      onSelectDate={lista.handleFiltro}
    />
  );

  return (
    <>
      <ScreenFrame
        config={config}
        request={{ ...lista, loading: (lista.loading && !lista.data) || finalizado }}
        scrolled={scrolled}
        skeleton={<ListByContratoSkeleton options={2} tallCards />}
      >
        <ListByContrato
          title={title}
          headerOptions={headerOptions}
          filter={filter}
          sections={extratos}
          quantidade={parametros?.quantidadeItensLista}
          showRelacionamento={false}
          keyExtractor={(item, index) => keyOf(item, index, tipo.idOf)}
          renderItem={({ item }) => <Row item={item} />}
          emptySectionMessage={textos?.textoVazioSolicitacaoContrato}
          empty={empty}
          onHistorico={({ contrato }) => {
            const { screen, payload } = tipo.historico(extratos, { periodo: lista.chosen, isStale, contrato });
            navigateByName(screen, payload);
          }}
          scrolled={scrolled}
          refreshControl={refreshControl}
        />
      </ScreenFrame>
      <LoadingOpacity carregando={lista.loading && Boolean(lista.data)} />
    </>
  );
}
