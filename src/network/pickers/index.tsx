import { Picker } from './Picker';
import { bairros, cidades, especialidades, estados, planos, subespecialidades, tiposPrestador } from './table';

export const SelecaoPlano = () => <Picker picker={planos} />;
export const SelecaoRegiao = () => <Picker picker={estados} />;
export const SelecaoCidade = () => <Picker picker={cidades} />;
export const SelecaoBairro = () => <Picker picker={bairros} />;
export const SelecaoTipoPrestador = () => <Picker picker={tiposPrestador} />;
export const SelecaoEspecialidade = () => <Picker picker={especialidades} />;
export const SelecaoSubespecialidade = () => <Picker picker={subespecialidades} />;
