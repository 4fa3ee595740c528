import { Breadcrumbs } from '../../appointments';

const steps = [
  { step: 0, name: 'Tipo de consulta' },
  { step: 2, name: 'Paciente' },
  { step: 1, name: 'Leitor de QR code' },
];

/** The booth's steps, apart from those of a booking in progress. */
export const Trail = ({ position }: { position: number }) => (
  <Breadcrumbs activeStep={{ step: position }} steps={steps} />
);
