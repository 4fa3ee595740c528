import { RenderTermo } from '../../components';
import { getIdTermosUsoPadrao } from '../../core/config';
import { useSelector } from '../../core/store';

interface TermoUsoProps {
  idTermoUso?: string;
  titulo?: string;
  idFuncionalidade?: string;
  aceitarTermoUso: () => void;
  recusarTermoUso: () => void;
  erroTermoUso: () => void;
}

export function TermoUso({ idTermoUso, titulo, idFuncionalidade = '', ...outcomes }: TermoUsoProps) {
  const idPadrao = useSelector(getIdTermosUsoPadrao);
  return (
    <RenderTermo
      idTermo={idTermoUso || idPadrao}
      titulo={titulo}
      idFuncionalidade={idFuncionalidade}
      readOnly={false}
      callbackAceito={outcomes.aceitarTermoUso}
      callbackRecusa={outcomes.recusarTermoUso}
      callbackErro={outcomes.erroTermoUso}
    />
  );
}
