import { BlocksSkeleton, ProfessionalList } from '../../../appointments';
import { DinamicHeader, ScreenFrame } from '../../../components';
import type { APSScreenProps } from '../../routes';
import { useProfissionais } from './loaders';
import { SemHorarios, stripStyle, useHorario } from './parts';
import { ScrollCallendar } from './ScrollCallendar';

export function ListaProfissionais({ navigation }: APSScreenProps<'ListaProfissionais'>) {
  const { days, selectedDate, agendas, loading, loadingProfissionais, isRenewing, error, refetch, onSelectDate } =
    useProfissionais();
  const { startOf, choose } = useHorario();
  return (
    <ScreenFrame
      header={<DinamicHeader title="Selecionar horário" />}
      request={{ loading, error, isRenewing, fetchData: () => refetch(selectedDate) }}
      skeleton={<BlocksSkeleton bar={60} count={15} height={90} />}
    >
      {days.length > 0 && (
        <ScrollCallendar items={days} dayToFocus={selectedDate} onSelected={onSelectDate} containerStyle={stripStyle} />
      )}
      {loadingProfissionais ? (
        <BlocksSkeleton count={15} height={150} />
      ) : (
        <ProfessionalList
          day={selectedDate}
          profissionais={agendas}
          empty={<SemHorarios />}
          startOf={startOf}
          onPressPill={choose}
          onPressCard={({ id, localAtendimento }) =>
            navigation.navigate('DetalheProfissional', {
              idProfissional: id,
              dataSelecionada: selectedDate,
              local: localAtendimento?.descricao,
            })
          }
        />
      )}
    </ScreenFrame>
  );
}
