import { useState } from 'react';
import { View } from 'react-native';
import { InformativoComponent, ProtocoloComponent } from '../../../ui/feedback';
import { Card } from '../../../ui/icons';
import {
  CardBeneficiario,
  CardContrato,
  CardSolicitacao,
  HeaderList,
  ItemAction,
  ItemLista,
  ListHeaderComponent,
  MenuVertical,
  SearchComponent,
  SectionFooterEmpty,
  SectionHeader,
  SectionHeaderByContrato,
  SeparatorListItem,
  TouchableListItem,
} from '../../../ui/lists';
import { Example, Examples } from './Example';
import { addressOf, longMessage, longName, longPlan, longSubject, nothing } from './samples';

const opcoes = [
  { icone: 'Dash_solicita_autorizacoes', label: 'Nova autorização', screen: 'Desenvolvimento' },
  { icone: 'Dash_historico', label: 'Histórico completo de solicitações', screen: 'Desenvolvimento' },
  { icone: 'Dash_informacoes', label: 'Prazos', screen: 'Desenvolvimento' },
];
const solicitacao = {
  id_ocorrencia: 1,
  tipo_ocorrencia_label: 'Reembolso',
  assunto: longSubject,
  protocolo: '2026-0410-778812',
  beneficiario: longName,
  status_label: 'Aguardando documentos do beneficiário',
  status_cor: '#8A5A00',
  data_registro: Date.UTC(2026, 10, 30, 15),
  customData: { valorSolicitado: 1250.4 },
  valor: 980,
};
const pessoa = { nome: longName, matricula: '7788120005', tipoBeneficiario: 'Titular', numeroContrato: '0410-555001' };

function Search() {
  const [text, setText] = useState('cardiologista');
  return <SearchComponent value={text} onChange={setText} />;
}

export function Rows() {
  return (
    <Examples>
      <Example title="HeaderList">
        <HeaderList nomeFuncionalidade="Autorizações e solicitações" headerOptions={opcoes} />
      </Example>
      <Example title="SearchComponent">
        <Search />
        <SeparatorListItem />
        <SearchComponent value="" onChange={nothing} placeholder="Nome, especialidade ou cidade" />
      </Example>
      <Example title="Card: funcionalidade, grupo, figura de um endereço">
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <Card iconName="Dash_boletos" label="Boletos" onPress={nothing} style={{ flex: 1 }} />
          <Card iconName="Dash_financeiro" label="Autorizações e solicitações do plano" showLine style={{ flex: 1 }} />
          <Card iconName={addressOf('cuidado.svg')} label="Cuidado contínuo" style={{ flex: 1 }} />
        </View>
      </Example>
      <Example title="TouchableListItem com CardBeneficiario e CardContrato; sem uso">
        <TouchableListItem action={nothing}>
          <CardBeneficiario beneficiario={{ ...pessoa, cor: '#17517E' }} />
        </TouchableListItem>
        <SeparatorListItem />
        <TouchableListItem action={nothing}>
          <CardContrato contrato={{ nome: longPlan, numeroContrato: '0410-555001', cor: '#8A3605' }} />
        </TouchableListItem>
        <SeparatorListItem />
        <TouchableListItem action={nothing} disabled>
          <CardBeneficiario beneficiario={{ nome: 'Ivo', cor: '#0B7A75' }} />
        </TouchableListItem>
      </Example>
      <Example title="CardSolicitacao">
        <CardSolicitacao item={solicitacao} action={nothing} />
        <CardSolicitacao item={{ id_ocorrencia: 2, assunto: 'Segunda via do cartão', status_label: 'Aberta' }} />
      </Example>
      <Example title="ItemLista, ItemAction, MenuVertical">
        {[{ nome: longSubject, data: '30/11/2026', valor: 1250.4 }, { nome: 'Consulta' }].map((item) => (
          <ItemLista
            key={item.nome}
            item={item}
            itemKey={item.nome}
            tituloProp="nome"
            subtituloProp="data"
            valueProp="valor"
            marginHorizontal={false}
            callbackDetalhe={nothing}
          />
        ))}
        <ItemAction onPress={nothing}>{longSubject}</ItemAction>
        <SeparatorListItem />
        {Object.entries({ Switch_on: 'Receber avisos', Switch_off: 'Entrar com biometria' }).map(([icon, label]) => (
          <View key={icon} style={{ marginBottom: 10 }}>
            <ItemAction iconName={icon}>{label}</ItemAction>
          </View>
        ))}
        <MenuVertical
          items={[
            { label: 'Editar', action: nothing },
            { label: 'Cancelar a solicitação', action: nothing },
          ]}
        />
      </Example>
      <Example title="Cabeçalhos e fins de seção">
        <SectionHeader section={{ nome: 'Novembro de 2026', valorTotal: 2500.8 }} paddingHorizontal={0} />
        <SectionHeaderByContrato
          section={{ plano: longPlan, tipoRelacionamento: 'Titular', contrato: '0410-555001' }}
        />
        <SectionFooterEmpty section={{ data: [] }} />
        <SectionFooterEmpty section={{ data: [1] }} callback={nothing} />
        <ListHeaderComponent title="Ligar para" />
      </Example>
      <Example title="ProtocoloComponent, InformativoComponent">
        <ProtocoloComponent protocolo="2026-0410-778812" />
        <SeparatorListItem />
        <InformativoComponent icone="Dash_informacoes" mensagem={longMessage} cor="#17517E" />
        <SeparatorListItem />
        <InformativoComponent mensagem="Sem cor nem ícone do servidor." />
      </Example>
    </Examples>
  );
}
