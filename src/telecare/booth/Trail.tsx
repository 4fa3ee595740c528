import { Breadcrumbs } from '../../appointments';

const steps = [
  { step: 0, name: 'Tipo de consulta' },
  { step: 2, name: 'Paciente' },
  { step: 1, name: 'Leitor de QR code' },
];

/** Shows which step of the booth the member has reached. Independent of the steps of a booking. */
export const Trail = ({ position }: { position: number }) => (
  <Breadcrumbs activeStep={{ step: position }} steps={steps} />
);
