import { getBeneficiarios } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { CardPlano } from '../CardPlano';
import { useConfigRede } from '../config';
import { emptyTexts } from '../emptyTexts';
import { formatFiltroPlanos, formatPlanosListaUnica } from '../plans';
import { formatEndereco, joinParts } from '../provider/texts';
import type { Conselho, Endereco, PrestadorDetalhe } from '../provider/types';
import { getPlanoBuscaRede } from '../state';
import type { PlanoOperadora } from '../types';
import { Entry } from './Entry';
import { ListScreen } from './ListScreen';

interface Props {
  route: { params: PrestadorDetalhe };
}

interface Horario {
  titulo_horario?: string;
  horario_inicial?: string;
  horario_final?: string;
}

interface Profissional extends Conselho {
  descricao?: string;
  nome_corpo_clinico?: string;
}

export function DetalhePrestadorEspecialidades({ route: { params } }: Props) {
  const idPlano = useSelector(getPlanoBuscaRede)?.idPlano;
  return (
    <ListScreen<Endereco & { descricao?: string }>
      detalhe={params}
      text="labelBotaoEspecialidades"
      route="detalhePrestadorEspecialidades"
      payload={{ tipoPrestador: params.id_tipo_prestador, idPlano }}
      renderRow={(row) => <Entry bold value={row.descricao} note={formatEndereco(row)} />}
      empty={emptyTexts('Nenhum especialidade disponível', 'especialidades disponíveis')}
      boxInSkeleton={false}
    />
  );
}

export const DetalhePrestadorHorariosAtendimento = ({ route: { params } }: Props) => (
  <ListScreen<Horario>
    detalhe={params}
    text="labelBotaoHorarioAtendimento"
    route="detalhePrestadorHorariosAtendimento"
    renderRow={(row) => (
      <Entry caption={row.titulo_horario} value={joinParts(' às ', row.horario_inicial, row.horario_final)} />
    )}
    empty={emptyTexts('Nenhum horário disponível', 'horários disponíveis')}
  />
);

export function DetalhePrestadorPlanos({ route: { params } }: Props) {
  const idPlano = useSelector(getPlanoBuscaRede)?.idPlano;
  const beneficiarios = useSelector(getBeneficiarios);
  const { parametrosFuncionalidade } = useConfigRede();
  return (
    <ListScreen<PlanoOperadora>
      detalhe={params}
      text="labelBotaoPlanosAtendidos"
      route="detalhePrestadorPlanos"
      payload={{ idPlano, ...formatFiltroPlanos(beneficiarios, parametrosFuncionalidade) }}
      arrange={(rows) => formatPlanosListaUnica(rows, beneficiarios)}
      renderRow={(row) => <CardPlano item={row} />}
      empty={emptyTexts('Nenhum plano disponível', 'planos disponíveis')}
    />
  );
}

const formatRegistro = (row: Conselho) =>
  joinParts(' - ', row.sigla_conselho_regional, joinParts('-', row.numero_conselho_regional, row.uf_conselho_regional));

export const DetalhePrestadorCorpoClinico = ({ route: { params } }: Props) => (
  <ListScreen<Profissional>
    detalhe={params}
    text="labelBotaoEquipeMedica"
    route="detalhePrestadorCorpoClinico"
    renderRow={(row) => <Entry caption={row.descricao} value={row.nome_corpo_clinico} note={formatRegistro(row)} />}
    empty={emptyTexts('Nenhum prestador disponível', 'prestadores disponíveis')}
  />
);
