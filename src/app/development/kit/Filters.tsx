import { useState } from 'react';
import { View } from 'react-native';
import {
  CheckboxComponent,
  EnumOrdenacaoFiltroComponent,
  FilterPill,
  type FiltroComponent,
  FiltroPeriodo,
  type OpcaoFiltro,
  type PeriodoFiltro,
  RadioButtonComponent,
} from '../../../ui/filters';
import { DinamicHeader } from '../../../ui/header';
import { Example, Examples } from './Example';
import { longSubject, nothing } from './samples';

const ordens = Object.values(EnumOrdenacaoFiltroComponent).map((opcao) => ({ ...opcao, id: opcao.valor }));
const situacoes = [
  { id: 1, valor: 1, descricao: 'Aberta', cor: '#17517E' },
  { id: 2, valor: 2, descricao: `Aguardando: ${longSubject.toLowerCase()}`, cor: '#8A5A00' },
  { id: 3, valor: 3, descricao: 'Concluída', cor: '#2F7D32' },
];

const filtros: FiltroComponent[] = [
  { id: 'ordem', titulo: 'Ordenar por', tipo: 'radio', acessoRapido: true, opcoes: ordens },
  { id: 'situacao', titulo: 'Situação', tipo: 'checkbox', acessoRapido: true, opcoes: situacoes },
  { id: 'pessoa', titulo: 'Beneficiário', tipo: 'beneficiario', acessoRapido: true },
  { id: 'contrato', titulo: 'Contrato', tipo: 'contrato' },
  { id: 'periodo', titulo: 'Período', tipo: 'periodo' },
];

export function Filters() {
  const [components, setComponents] = useState(filtros);
  const [ordem, setOrdem] = useState<OpcaoFiltro>(ordens[0]);
  const [marcadas, setMarcadas] = useState<OpcaoFiltro[]>([situacoes[1]]);
  const [periodo, setPeriodo] = useState<PeriodoFiltro>();
  return (
    <View style={{ flex: 1 }}>
      <DinamicHeader
        title="Solicitações"
        filter={{ components, callback: setComponents, exibeValorPadrao: true }}
        idFuncionalidade="49"
      />
      <Examples>
        <Example title="FiltroPeriodo">
          <FiltroPeriodo filtroAtivo={periodo} onSelectDate={setPeriodo} />
        </Example>
        <Example title="FilterPill">
          <View style={{ flexDirection: 'row', gap: 10 }}>
            <FilterPill title="Próximos" active onPress={nothing} />
            <FilterPill title="Realizados" onPress={nothing} />
          </View>
        </Example>
        <RadioButtonComponent title="RadioButtonComponent" options={ordens} selected={ordem} callback={setOrdem} />
        <CheckboxComponent title="CheckboxComponent" options={situacoes} selected={marcadas} callback={setMarcadas} />
        <CheckboxComponent title="Sem uso" options={situacoes.slice(2)} selected={[]} callback={nothing} disabled />
      </Examples>
    </View>
  );
}
