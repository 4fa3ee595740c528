import { View } from 'react-native';
import { Value } from '../../detail/parts';
import type { Nota } from '../types';

const asLabel = (titulo?: string) => `${titulo}:`;

export const Note = ({ titulo, descricao }: Nota) => (
  <View>
    {Boolean(titulo) && <Value font="SemiBold">{asLabel(titulo)}</Value>}
    {Boolean(descricao) && <Value>{descricao}</Value>}
  </View>
);

export const hasNote = (nota?: Nota | null) => Boolean(nota?.titulo || nota?.descricao);
