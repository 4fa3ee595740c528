import { VersionNotice } from '../ui';
import { TitledField } from './TitledField';
import type { FieldProps } from './types';

/** In place of a field that stops the form, because only a newer version of the application has its type. */
export const UnknownField = (props: FieldProps) => (
  <TitledField {...props}>
    <VersionNotice
      idForm={props.idForm}
      text="Para continuar, atualize o seu aplicativo: este campo precisa de uma versão mais nova."
    />
  </TitledField>
);
