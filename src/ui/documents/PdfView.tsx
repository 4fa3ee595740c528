import type { ComponentProps } from 'react';
import { ErrorComponent } from '../feedback/ErrorComponent';
import { PdfComponent } from './PdfComponent';

const failure = { titulo: 'Erro ao carregar o documento' };

/** The pages of the document at an address, or an error if there is none. */
export const PdfView = (props: Omit<ComponentProps<typeof PdfComponent>, 'failure'>) =>
  props.url ? <PdfComponent {...props} failure={failure} /> : <ErrorComponent {...failure} />;
