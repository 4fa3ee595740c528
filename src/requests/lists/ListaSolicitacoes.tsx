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
import type { ConfigLista, Member, ParametrosLista } from './members';
import type { SolicitacoesRoutes } from './routes';
import { useOpenDetalhe } from './useOpenDetalhe';
import { useSolicitacoes } from './useSolicitacoes';

function getHeaderOptions(member: Member, config: ConfigLista | undefined, sections: SectionByContrato<Ocorrencia>[]) {
  const options: OpcaoSolicitacao[] = [];
  if (member.newRequest) {
    const payload: TemplateSolicitacaoParams = {
      idTemplateSolicitacao: config?.parametros?.idTemplateSolicitacao,
      idFuncionalidade: member.id ?? config?.idFuncionalidade,
      idTipoOcorrencia: config?.parametros?.idTipoOcorrencia,
      configFuncionalidade: config,
    };
    const screen = getStackTemplateSolicitacao(getUser(store.getState()));
    options.push({ icone: 'Dash_add', label: member.newRequest, screen, payload });
  }
  if (sections.length > 0 || !member.historyNeedsSections) {
    const payload = { [member.sectionsParam]: sections };
    options.push({ icone: 'Dash_historico', label: 'Histórico', screen: member.routes.historico, payload });
  }
  return options;
}

/** Keeps what is entered in the wizard until its request is finished, or this list has closed too. */
function WizardOwner({ idFuncionalidade }: Pick<TemplateSolicitacaoParams, 'idFuncionalidade'>) {
  useOpenTemplateSolicitacao(idFuncionalidade);
  return null;
}

/** The first requests of each contract. An operator's own functionality gives its configuration. */
export function ListaSolicitacoes({ member, config: given }: { member: Member; config?: ConfigLista }) {
  const navigation = useStackNavigation<SolicitacoesRoutes>();
  const own = useConfig<ParametrosLista>(member.id ?? '', { fetchOnOpen: true, clearOnClose: member.ownsConfig });
  const config = given ?? own.configFuncionalidade;
  const idFuncionalidade = member.id ?? config?.idFuncionalidade;
  const title = member.title ?? config?.nome;
  const texts = member.texts(config?.parametros);

  const request = useSolicitacoes(member, config);
  const finishing = useSelector((state) => member.skeletonWhileFinished && getFinalizadoTemplateSolicitacao(state));
  const { getInfoFuncionalidade } = useFuncionalidade(idFuncionalidade ?? '');
  const scrolled = useScrolledHeader(title ?? getInfoFuncionalidade()?.nome);
  const openDetalhe = useOpenDetalhe(member, { from: 'lista', idFuncionalidade, titulo: texts.detailTitle });

  return (
    <>
      {Boolean(member.newRequest) && <WizardOwner idFuncionalidade={idFuncionalidade} />}
      <ScreenFrame
        config={member.id ? own : undefined}
        request={finishing ? { ...request, loading: true } : request}
        scrolled={scrolled}
        skeleton={<ListByContratoSkeleton {...member.skeleton} />}
      >
        {(sections) => (
          <ListByContrato
            title={title}
            headerOptions={getHeaderOptions(member, config, sections)}
            sections={sections}
            showRelacionamento={false}
            quantidade={config?.parametros?.quantidadeItensLista}
            keyExtractor={({ id_ocorrencia }, index) => `${id_ocorrencia}-${index}`}
            renderItem={({ item }) => <CardSolicitacao item={item} action={openDetalhe} />}
            emptySectionMessage={texts.emptySection}
            empty={texts.empty}
            onHistorico={({ contrato }) =>
              navigation.navigate(member.routes.historico, { [member.sectionsParam]: sections, contrato })
            }
            scrolled={scrolled}
            refreshControl={request.refreshControl}
          />
        )}
      </ScreenFrame>
    </>
  );
}
