import { ScreenFrame } from '../../components';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig } from '../../core/hooks';
import { getUser } from '../../core/member/slice';
import { useStackNavigation } from '../../core/navigation/routes';
import { store, useSelector } from '../../core/store';
import { useScrolledHeader } from '../../ui/header';
import { CardSolicitacao, type OpcaoSolicitacao, type SectionByContrato } from '../../ui/lists';
import { ListByContrato, ListByContratoSkeleton } from '../../ui/records';
import type { Ocorrencia } from '../types';
import { getStackTemplateSolicitacao, useOpenTemplateSolicitacao } from '../wizard/open';
import { getFinalizadoTemplateSolicitacao } from '../wizard/slice';
import type { TemplateSolicitacaoParams } from '../wizard/types';
import type { ConfigLista, ParametrosLista, RequestList } from './requestLists';
import type { SolicitacoesRoutes } from './routes';
import { useOpenDetalhe } from './useOpenDetalhe';
import { useSolicitacoes } from './useSolicitacoes';

function getHeaderOptions(
  list: RequestList,
  config: ConfigLista | undefined,
  sections: SectionByContrato<Ocorrencia>[],
  isStale: boolean,
) {
  const options: OpcaoSolicitacao[] = [];
  if (list.newRequest) {
    const payload: TemplateSolicitacaoParams = {
      idTemplateSolicitacao: config?.parametros?.idTemplateSolicitacao,
      idFuncionalidade: list.id ?? config?.idFuncionalidade,
      idTipoOcorrencia: config?.parametros?.idTipoOcorrencia,
      configFuncionalidade: config,
    };
    const screen = getStackTemplateSolicitacao(getUser(store.getState()));
    options.push({ icone: 'Dash_add', label: list.newRequest, screen, payload });
  }
  if (sections.length > 0 || !list.historyNeedsSections) {
    const payload = { [list.sectionsParam]: sections, isStale };
    options.push({ icone: 'Dash_historico', label: 'Histórico', screen: list.routes.historico, payload });
  }
  return options;
}

/** Keeps the member's entries in the wizard until the request is sent or this list closes. */
function WizardOwner({ idFuncionalidade }: Pick<TemplateSolicitacaoParams, 'idFuncionalidade'>) {
  useOpenTemplateSolicitacao(idFuncionalidade);
  return null;
}

/** The first requests of each contract. For functionalities that an operator has added, `config` is given. */
export function ListaSolicitacoes({ list, config: given }: { list: RequestList; config?: ConfigLista }) {
  const navigation = useStackNavigation<SolicitacoesRoutes>();
  const own = useConfig<ParametrosLista>(list.id ?? '', { fetchOnOpen: true, clearOnClose: list.ownsConfig });
  const config = given ?? own.configFuncionalidade;
  const idFuncionalidade = list.id ?? config?.idFuncionalidade;
  const title = list.title ?? config?.nome;
  const texts = list.texts(config?.parametros);

  const request = useSolicitacoes(list, config);
  const { isStale } = request;
  const finishing = useSelector((state) => list.skeletonWhileFinished && getFinalizadoTemplateSolicitacao(state));
  const { getInfoFuncionalidade } = useFuncionalidade(idFuncionalidade ?? '');
  const scrolled = useScrolledHeader(title ?? getInfoFuncionalidade()?.nome);
  const openDetalhe = useOpenDetalhe(list, { from: 'lista', idFuncionalidade, titulo: texts.detailTitle });

  return (
    <>
      {Boolean(list.newRequest) && <WizardOwner idFuncionalidade={idFuncionalidade} />}
      <ScreenFrame
        config={list.id ? own : undefined}
        request={finishing ? { ...request, loading: true } : request}
        scrolled={scrolled}
        skeleton={<ListByContratoSkeleton {...list.skeleton} />}
      >
        {(sections) => (
          <ListByContrato
            title={title}
            headerOptions={getHeaderOptions(list, config, sections, isStale)}
            sections={sections}
            showRelacionamento={false}
            quantidade={config?.parametros?.quantidadeItensLista}
            keyExtractor={({ id_ocorrencia }, index) => `${id_ocorrencia}-${index}`}
            renderItem={({ item }) => <CardSolicitacao item={item} action={openDetalhe} />}
            emptySectionMessage={texts.emptySection}
            empty={texts.empty}
            onHistorico={({ contrato }) =>
              navigation.navigate(list.routes.historico, { [list.sectionsParam]: sections, isStale, contrato })
            }
            scrolled={scrolled}
            refreshControl={request.refreshControl}
          />
        )}
      </ScreenFrame>
    </>
  );
}
