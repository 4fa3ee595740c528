import { type ReactNode, useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DocsViewer } from '../../../kelvardi';
import { Tab } from '../../components';
import { asList } from '../../core/helpers/values';
import { getBeneficiarios } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { Conversas } from '../conversation/Conversas';
import { ConversasChatBot } from '../conversation/ConversasChatBot';
import { HistoricoSolicitacao } from '../conversation/HistoricoSolicitacao';
import { TabContent, TabVazia } from '../conversation/TabContent';
import { getAnexos, useAnotacoes } from '../conversation/useAnotacoes';
import { type DetalheOcorrencia, EnumModoVisualizacao } from '../types';
import { formatBenefiarioDetalheSolicitacao } from './beneficiario';
import { DadosPedidos } from './DadosPedidos';
import { AbaAtendimento } from './Formularios';

interface TabsProps {
  idOcorrencia: string;
  idFuncionalidade: string;
  detalhe: DetalheOcorrencia;
}

type Panels = { name: string; content: ReactNode }[];
type TabSet = (props: TabsProps & { beneficiario: ReturnType<typeof useBeneficiario> }) => Panels;

/** The person for whom the request was made. Memoised, because each call picks a random colour. */
function useBeneficiario({
  identificador_beneficiario: chave,
  numero_contrato_solicitacao: contrato,
}: DetalheOcorrencia) {
  const beneficiarios = useSelector(getBeneficiarios);
  return useMemo(
    () => (chave && contrato ? formatBenefiarioDetalheSolicitacao(chave, beneficiarios, contrato) : undefined),
    [chave, contrato, beneficiarios],
  );
}

function Anexos(pedido: Pick<TabsProps, 'idOcorrencia' | 'idFuncionalidade'>) {
  const styles = useStyles(getStyles);
  const primaryColor = useSelector(getCorPrimariaAplicacao);
  const request = useAnotacoes({ ...pedido, finalSlash: false, checkBodyStatus: true });
  const docs = getAnexos(request.data ?? []);
  return (
    <TabContent request={request}>
      {docs.length === 0 ? (
        <TabVazia titulo="Nenhum anexo" texto="Nenhum anexo foi incluido nesta solicitação." />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <DocsViewer
            docs={docs}
            primaryColor={primaryColor}
            itemBackgroundColor={getColors().cinzaF6}
            renewAddresses={request.renew}
          />
        </ScrollView>
      )}
    </TabContent>
  );
}

const TabsSolicitacao: TabSet = ({ detalhe, beneficiario, ...pedido }) => [
  {
    name: 'Dados do pedido',
    content: (
      <DadosPedidos
        detalhe={detalhe}
        beneficiario={beneficiario}
        numeroContrato={detalhe.numero_contrato_solicitacao}
        chavePerfil={detalhe.perfil_usuario_chave}
      />
    ),
  },
  { name: 'Histórico', content: <HistoricoSolicitacao {...pedido} /> },
  { name: 'Anexos', content: <Anexos {...pedido} /> },
  ...asList(detalhe.abasAtendimento).map(({ descricao, formularios }) => ({
    name: descricao ?? '',
    content: <AbaAtendimento formularios={formularios} />,
  })),
];

const { CHAT, CHATBOT } = EnumModoVisualizacao;

const TabsChat: TabSet = ({ detalhe, beneficiario, ...pedido }) => {
  const { protocolo, tipo_ocorrencia_modo_visualizacao: modo } = detalhe;
  const { idFuncionalidade } = pedido;
  const conversa =
    modo === CHAT ? <Conversas {...{ protocolo, idFuncionalidade }} /> : <ConversasChatBot protocolo={protocolo} />;
  return [
    { name: 'Resumo', content: <DadosPedidos detalhe={detalhe} beneficiario={beneficiario} /> },
    { name: 'Conversa', content: conversa },
    { name: 'Histórico', content: <HistoricoSolicitacao {...pedido} /> },
  ];
};

/** The lower half of a request's detail. */
export function Tabs(props: TabsProps) {
  const beneficiario = useBeneficiario(props.detalhe);
  const modo = props.detalhe.tipo_ocorrencia_modo_visualizacao;
  const tabSet = modo === CHAT || modo === CHATBOT ? TabsChat : TabsSolicitacao;
  // New ids, because the server may give a further tab the id of a fixed one.
  const tabs = tabSet({ ...props, beneficiario }).map((tab, index) => ({ ...tab, id: index + 1 }));
  return (
    <Tab tabs={tabs}>
      {tabs.map(({ id, content }) => (
        <Tab.Panel key={id} id={id}>
          {content}
        </Tab.Panel>
      ))}
    </Tab>
  );
}

const getStyles = () => StyleSheet.create({ content: { padding: 15 } });
