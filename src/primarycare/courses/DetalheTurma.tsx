import { Tab } from '../../components';
import { UpperPart } from '../../ui/layout';
import { getColors } from '../../ui/theme';
import { ColouredScreen, HeaderBlock } from '../HeaderBlock';
import type { APSScreenProps } from '../routes';
import { ListaEncontros, ListaModulos } from './lists';
import { useTurmaComEncontros } from './loaders';
import { groupByModulo } from './meetings';
import { Fact, Facts } from './parts';

const tabs = [
  { id: 1, name: 'Encontros' },
  { id: 2, name: 'Módulos' },
];

/** A class in which the person takes part. */
export function DetalheTurma({ route: { params } }: APSScreenProps<'DetalheTurma'>) {
  const { request, encontros } = useTurmaComEncontros(params.idTurma, params.origemEncontro);
  const modulos = groupByModulo(encontros);
  const { branco } = getColors();
  return (
    <ColouredScreen request={request}>
      {(turma) => (
        <>
          <UpperPart>
            <HeaderBlock heading={turma.curso?.titulo}>
              <Facts>
                <Fact label="Turma" color={branco} value={turma.codigoTurma} />
                <Fact label="Módulos" color={branco} value={modulos.length} />
              </Facts>
            </HeaderBlock>
          </UpperPart>
          <Tab tabs={tabs}>
            <Tab.Panel id={1}>
              <ListaEncontros encontros={encontros} />
            </Tab.Panel>
            <Tab.Panel id={2}>
              <ListaModulos modulos={modulos} />
            </Tab.Panel>
          </Tab>
        </>
      )}
    </ColouredScreen>
  );
}
