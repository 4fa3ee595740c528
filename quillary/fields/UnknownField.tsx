import { VersionNotice } from '../ui';
import { TitledField } from './TitledField';
import type { FieldProps } from './types';

/** In place of a field of a type that only a newer version of the application has. */
export function UnknownField(props: FieldProps) {
  const { component, idForm } = props;
  const text = component.error
    ? 'Para continuar, atualize o seu aplicativo: este campo precisa de uma versão mais nova.'
    : 'Este campo precisa de uma versão mais nova do aplicativo.';
  return (
    <TitledField {...props}>
      <VersionNotice idForm={idForm} text={text} />
    </TitledField>
  );
}
