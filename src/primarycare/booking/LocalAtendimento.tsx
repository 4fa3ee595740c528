import { BlocksSkeleton, PlaceList } from '../../appointments';
import { DinamicHeader, ScreenFrame } from '../../components';
import { useDispatch, useSelector } from '../../core/store';
import { getParametros, getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { setIdLocal } from '../slice';
import type { Codigo } from '../types';
import { type Local, useLocaisAtendimento } from './useLocaisAtendimento';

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
