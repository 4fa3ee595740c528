import { DinamicHeader, RenderTermo, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useSelector } from '../../core/store';
import { useLeave } from '../../requests';
import { getParametros } from '../config';
import type { APSScreenProps } from '../routes';

export function TermodeUso({ navigation }: APSScreenProps<'TermoUso'>) {
  const { idTermoUsoAdesao } = useSelector(getParametros);
  const leave = useLeave();
  return (
    <ScreenFrame header={<DinamicHeader title="Termos de uso" />}>
      <RenderTermo
        idTermo={idTermoUsoAdesao}
        idFuncionalidade={EnumFuncionalidade.APS}
        readOnly={false}
        callbackAceito={() => navigation.replace('FormularioAdesao')}
        callbackRecusa={leave}
      />
    </ScreenFrame>
  );
}
