import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStyles } from '../../ui/theme';
import { useTiposDocumento } from './loaders';
import { ModalContainer } from './ModalContainer';
import { maisAntigos, maisRecentes } from './order';
import { Pill } from './Pill';
import type { FiltroAnexos, Opcao } from './types';

const todosOsTipos: Opcao = { id: null, descricao: 'Todos os tipos' };

export function Filtro({ onSelect }: { onSelect: (filtro: FiltroAnexos) => void }) {
  const styles = useStyles(getStyles);
  const tipos = useTiposDocumento().data.map(({ codigo, descricao }) => ({ id: codigo, descricao }));
  const [applied, setApplied] = useState<FiltroAnexos>({ tipo: todosOsTipos, data: maisRecentes });
  const [open, setOpen] = useState<keyof FiltroAnexos>();

  const modalOf = (kind: keyof FiltroAnexos) => ({
    visible: open === kind,
    selected: applied[kind],
    closeModal: () => setOpen(undefined),
    onSelect: (opcao: Opcao) => {
      const filtro = { ...applied, [kind]: opcao };
      setApplied(filtro);
      onSelect(filtro);
    },
  });

  return (
    <View style={styles.bar}>
      <Pill titulo={applied.data.descricao} onPress={() => setOpen('data')} />
      {tipos.length > 0 && <Pill titulo={applied.tipo.descricao} onPress={() => setOpen('tipo')} />}
      <ModalContainer title="Data" options={[maisRecentes, maisAntigos]} {...modalOf('data')} />
      <ModalContainer title="Tipo de documento" options={[todosOsTipos, ...tipos]} {...modalOf('tipo')} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 15 } });
