import { type ReactNode, useMemo } from 'react';
import { Tab } from '../../components';
import { asList } from '../../core/helpers/values';
import { getBeneficiarios } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { Conversas } from '../conversation/Conversas';
import { ConversasChatBot } from '../conversation/ConversasChatBot';
import { HistoricoSolicitacao } from '../conversation/HistoricoSolicitacao';
import { type DetalheOcorrencia, EnumModoVisualizacao } from '../types';
import { Anexos } from './Anexos';
import { AbaAtendimento } from './answers/Formularios';
import { formatBenefiarioDetalheSolicitacao } from './beneficiario';
import { DadosPedidos } from './DadosPedidos';

interface TabsProps {
  idOcorrencia: string;
  detalhe: DetalheOcorrencia;
}

type Panels = { name: string; content: ReactNode }[];
type TabSet = (props: TabsProps & { beneficiario: ReturnType<typeof useBeneficiario> }) => Panels;

/** The person whom the request is for. Kept between drawings, because each call picks a random colour. */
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

const TabsSolicitacao: TabSet = ({ idOcorrencia, detalhe, beneficiario }) => [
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
  { name: 'Histórico', content: <HistoricoSolicitacao idOcorrencia={idOcorrencia} /> },
  { name: 'Anexos', content: <Anexos idOcorrencia={idOcorrencia} /> },
  ...asList(detalhe.abasAtendimento).map(({ descricao, formularios }) => ({
    name: descricao ?? '',
    content: <AbaAtendimento formularios={formularios} />,
  })),
];

const { CHAT, CHATBOT } = EnumModoVisualizacao;

const TabsChat: TabSet = ({ idOcorrencia, detalhe, beneficiario }) => {
  const Conversa = detalhe.tipo_ocorrencia_modo_visualizacao === CHAT ? Conversas : ConversasChatBot;
  return [
    { name: 'Resumo', content: <DadosPedidos detalhe={detalhe} beneficiario={beneficiario} /> },
    { name: 'Conversa', content: <Conversa protocolo={detalhe.protocolo} /> },
    { name: 'Histórico', content: <HistoricoSolicitacao idOcorrencia={idOcorrencia} /> },
  ];
};

/** The lower half of a request's detail. */
export function Tabs(props: TabsProps) {
  const beneficiario = useBeneficiario(props.detalhe);
  const modo = props.detalhe.tipo_ocorrencia_modo_visualizacao;
  const tabSet = modo === CHAT || modo === CHATBOT ? TabsChat : TabsSolicitacao;
  // Numbered by their place: the server's id of a further tab may repeat a fixed one.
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
