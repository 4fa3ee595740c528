import { useEffect } from 'react';
import {
  BlocksSkeleton,
  type Contato,
  cleanLocal,
  getOrdemLocalEspecialidades,
  type Local,
  PlaceList,
  setLocal,
  setLocalIndefinido,
  toAddressLines,
  useBreadcrumbs,
  useConfigConsultas,
} from '../../appointments';
import { useFetchData } from '../../core/hooks';
import { useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useBookingNavigation } from '../routes';
import { StepFrame } from '../StepFrame';

const STEP = 4;

interface LocalOferecido extends Local {
  contatos?: Talvez<Contato[]>;
  alerta?: Talvez<string>;
  quantidadeMedicos?: Talvez<number>;
}

interface Locais {
  locais?: Talvez<LocalOferecido[]>;
  alertaPrincipal?: Talvez<string>;
}

const addressOf = ({ endereco }: Local) => [...toAddressLines(endereco), endereco?.complemento];

export function LocalAtendimento() {
  const config = useConfigConsultas();
  const { tipoAgenda, paciente, especialidade } = useSelector((state) => state.minhasConsultas.novaConsulta);
  const request = useFetchData({
    ...config.route('listaLocaisAtendimento'),
    payload: {
      tipoAgenda: tipoAgenda.id,
      paciente,
      idEspecialidade: especialidade.id,
      idServico: especialidade.servico.idServico,
    },
    formatPayloadEntrada: (answer: Talvez<Locais>): Locais => ({ ...answer }),
  });
  const locais = request.data?.locais ?? [];
  const { choose, leaveOpen } = usePlaceChoice();

  return (
    <StepFrame
      title="Selecionar local"
      step={STEP}
      config={config}
      request={request}
      skeleton={<BlocksSkeleton count={10} height={90} />}
    >
      <PlaceList
        locais={locais}
        addressOf={addressOf}
        alertaPrincipal={request.data?.alertaPrincipal}
        textos={config.textosFuncionalidade}
        exibeCardLocalIndefinido={config.parametrosFuncionalidade?.exibeCardLocalIndefinido}
        onChoose={(local) => (local.id === '' ? leaveOpen(locais) : choose(local))}
        onLeaveOpen={() => leaveOpen(locais)}
      />
    </StepFrame>
  );
}

/** Closing the screen forgets the choice. */
function usePlaceChoice() {
  const ordem = useSelector(getOrdemLocalEspecialidades);
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  const { updateOption } = useBreadcrumbs();

  useEffect(
    () => () => {
      updateOption({ step: STEP, name: 'Local' });
      dispatch(cleanLocal());
    },
    [dispatch, updateOption],
  );

  const goOn = (name: string) => {
    updateOption({ step: STEP, name });
    navigation.navigate(ordem === 1 ? 'ListaProfissionais' : 'ListaEspecialidades');
  };

  return {
    choose({ id, descricao, endereco }: Local) {
      dispatch(setLocal({ local: { id, descricao, endereco } }));
      goOn(descricao ?? 'Local');
    },
    leaveOpen(locais: Local[]) {
      dispatch(setLocalIndefinido({ locais }));
      goOn('Local indefinido');
    },
  };
}
