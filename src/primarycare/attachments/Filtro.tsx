import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { FilterCard } from '../../ui/filters/FilterCard';
import { Pill } from '../../ui/filters/Pill';
import { RadioButtonComponent } from '../../ui/filters/RadioButtonComponent';
import { SvgIcon } from '../../ui/icons';
import { getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { useTiposDocumento } from './loaders';
import { maisAntigos, maisRecentes } from './order';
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
      <FilterPill titulo={applied.data.descricao} onPress={() => setOpen('data')} />
      {tipos.length > 0 && <FilterPill titulo={applied.tipo.descricao} onPress={() => setOpen('tipo')} />}
      <ModalContainer title="Data" options={[maisRecentes, maisAntigos]} {...modalOf('data')} />
      <ModalContainer title="Tipo de documento" options={[todosOsTipos, ...tipos]} {...modalOf('tipo')} />
    </View>
  );
}

function FilterPill({ titulo, onPress }: { titulo: string; onPress: () => void }) {
  const primary = useSelector(getCorPrimariaAplicacao);
  return (
    <Pill title={titulo} active={false} onPress={onPress} style={{ maxWidth: '100%', borderColor: primary }}>
      <View style={{ transform: [{ rotate: '90deg' }] }}>
        <SvgIcon name="chevron_right" width={12} height={12} fill={primary} />
      </View>
    </Pill>
  );
}

interface ModalContainerProps {
  title: string;
  visible: boolean;
  /** The option that is marked at first. Later only taps move the mark, and a cancel doesn't put it back. */
  selected: Opcao;
  options: Opcao[];
  onSelect: (opcao: Opcao) => void;
  closeModal: () => void;
}

/** A choice that counts only after "APLICAR". */
function ModalContainer({ selected, options, onSelect, ...card }: ModalContainerProps) {
  const [marked, mark] = useState(selected);
  const apply = () => {
    onSelect(marked);
    card.closeModal();
  };
  return (
    <FilterCard {...card} onApply={apply}>
      <RadioButtonComponent selected={marked} options={options} callback={mark} />
    </FilterCard>
  );
}

const getStyles = () => StyleSheet.create({ bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 15 } });
