import { RecordForm } from '../form/RecordForm';
import type { APSScreenProps } from '../routes';

export function FormularioIndicador({ route }: APSScreenProps<'FormularioIndicador'>) {
  const { idFormulario, codigo } = route.params.indicador;
  return (
    <RecordForm
      key={codigo}
      idForm={idFormulario}
      rota="indicadoresResposta"
      ids={{ codigoIndicador: codigo }}
      tituloSucesso="Indicador atualizado com sucesso!"
    />
  );
}
