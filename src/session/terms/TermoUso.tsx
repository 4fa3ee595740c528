import { getIdTermosUsoPadrao } from '../../core/config';
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import { useSelector } from '../../core/store';
import { DinamicHeader } from '../../ui/header';
import { Screen } from '../../ui/layout';
import { RenderTermo } from './RenderTermo';

/** Terms of use to read: those that the opener names, or else those of the login. */
export function TermoUso(props: ScreenProps<{ idTermosUso?: string }>) {
  const idTermosUsoPadrao = useSelector(getIdTermosUsoPadrao);
  const { idTermosUso = idTermosUsoPadrao } = getRouteParams(props);
  return (
    <Screen>
      <DinamicHeader title="" />
      <RenderTermo idTermo={idTermosUso} />
    </Screen>
  );
}
