import { BlocksSkeleton, Periods, ProfessionalBlock } from '../../../appointments';
import { DinamicHeader, Frame, ScreenFrame } from '../../../components';
import { useSelector } from '../../../core/store';
import { getTextos } from '../../config';
import type { APSScreenProps } from '../../routes';
import { useProfissional } from './loaders';
import { SemHorarios, startOf, stripStyle, useChooseTime } from './parts';
import { ScrollCallendar } from './ScrollCallendar';

export function DetalheProfissional({ route }: APSScreenProps<'DetalheProfissional'>) {
  const { idProfissional, dataSelecionada } = route.params;
  const title = useSelector(getTextos).tituloTelaDetalheProfissional ?? 'Detalhes do médico';
  const { days, profissional, horarios, loading, loadingHorarios, error, errorHorarios, refetch, onSelectDate } =
    useProfissional({ idProfissional, data: dataSelecionada });
  const choose = useChooseTime();
  return (
    <ScreenFrame
      header={<DinamicHeader title={title} showLine />}
      request={{ loading, error, fetchData: refetch }}
      skeleton={<BlocksSkeleton bar={250} count={2} height={90} />}
    >
      {profissional ? (
        <>
          <ProfessionalBlock profissional={profissional} />
          <ScrollCallendar
            items={days}
            dayToFocus={dataSelecionada}
            onSelected={onSelectDate}
            containerStyle={stripStyle}
          />
          <Frame
            request={{ loading: loadingHorarios, error: errorHorarios, fetchData: refetch }}
            skeleton={<BlocksSkeleton count={2} height={90} />}
          >
            <Periods
              horarios={horarios}
              empty={<SemHorarios />}
              startOf={startOf}
              onPressPill={(horario) => choose(profissional, horario)}
            />
          </Frame>
        </>
      ) : (
        <SemHorarios />
      )}
    </ScreenFrame>
  );
}
