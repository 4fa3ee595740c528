import { BlocksSkeleton, type Contato, PlaceList } from '../../appointments';
import { DinamicHeader, ScreenFrame } from '../../components';
import { asList } from '../../core/helpers/values';
import { useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { getParametros, getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { getIdAtividade, setIdLocal } from '../slice';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';

interface Local {
  id: Codigo;
  descricao?: string;
  endereco?: Talvez<
    Partial<Record<'cidade' | 'bairro' | 'rua' | 'complemento', Talvez<string>>> & { numero?: Talvez<Codigo> }
  >;
  contatos?: Talvez<Contato[]>;
  alerta?: Talvez<string>;
  quantidadeMedicos?: Talvez<number>;
}

const withoutEmptyContacts = (local: Local): Local => (local.contatos?.length ? local : { ...local, contatos: null });

function useLocaisAtendimento() {
  const idAtividade = useSelector(getIdAtividade);
  return useLoader('locaisAtendimento', {
    subject: idAtividade,
    payload: { idAtividade },
    select: (answer: Talvez<{ locais?: Local[]; alertaPrincipal?: Talvez<string> }>) => ({
      locais: asList(answer?.locais).map(withoutEmptyContacts),
      alertaPrincipal: answer?.alertaPrincipal,
    }),
  });
}

const both = (first: unknown, second: unknown) => (first && second ? `${first}, ${second}` : undefined);

const addressOf = ({ endereco }: Local) => [
  both(endereco?.cidade, endereco?.bairro),
  both(endereco?.rua, endereco?.numero),
  endereco?.complemento,
];

export function LocalAtendimento({ navigation }: APSScreenProps<'LocalAtendimento'>) {
  const dispatch = useDispatch();
  const textos = useSelector(getTextos);
  const { exibeCardLocalIndefinido } = useSelector(getParametros);
  const places = useLocaisAtendimento();

  const choose = (id: Codigo) => {
    dispatch(setIdLocal(id));
    navigation.navigate('ListaProfissionais');
  };

  return (
    <ScreenFrame
      header={<DinamicHeader title="Selecionar local" />}
      request={places}
      skeleton={<BlocksSkeleton count={10} height={90} />}
    >
      <PlaceList
        {...places.data}
        addressOf={addressOf}
        textos={textos}
        exibeCardLocalIndefinido={exibeCardLocalIndefinido}
        onChoose={({ id }) => choose(id)}
        onLeaveOpen={() => choose('')}
      />
    </ScreenFrame>
  );
}
