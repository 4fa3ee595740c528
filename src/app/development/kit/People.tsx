import { show } from '../../../core/alert';
import { BeneficiarioAcessoFuncionalidade } from '../../../ui/people';
import { useSampleOperator } from '../sampleOperator';
import { States } from './Choices';

const choose = ({ nome }: { nome?: string }) => show({ message: nome });

const states = {
  'Família da sessão': () => <BeneficiarioAcessoFuncionalidade idFuncionalidade="3" callback={choose} />,
  Contratos: () => (
    <BeneficiarioAcessoFuncionalidade idFuncionalidade="3" perfilUsuario="cooperado" callback={choose} />
  ),
};

/** The key makes the component start again for each session. */
export function People() {
  const { operator, isLogged } = useSampleOperator();
  return <States key={`${operator?.key} ${isLogged}`} states={states} />;
}
