import { DinamicHeader, RenderTermo, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useReplace } from '../../core/navigation/useReplace';
import { useSelector } from '../../core/store';
import { useCloseScreen } from '../../requests';
import { getParametros } from '../config';
import type { APSRoutes } from '../routes';

export function TermodeUso() {
  const { idTermoUsoAdesao } = useSelector(getParametros);
  const replace = useReplace<APSRoutes>();
  const leave = useCloseScreen();
  return (
    <ScreenFrame header={<DinamicHeader title="Termos de uso" />}>
      <RenderTermo
        idTermo={idTermoUsoAdesao}
        idFuncionalidade={EnumFuncionalidade.APS}
        readOnly={false}
        callbackAceito={() => replace('FormularioAdesao')}
        callbackRecusa={leave}
      />
    </ScreenFrame>
  );
}
