import { ScrollView, StyleSheet } from 'react-native';
import type { Talvez } from '../../../core/types';
import { useStyles } from '../../../ui/theme';
import type { FormularioEnviado, GrupoRespostas } from '../../types';
import { ListFormularios } from './ListFormularios';

export function Formularios({ solicitacoes }: { solicitacoes: Talvez<GrupoRespostas[]> }) {
  if (!Array.isArray(solicitacoes)) return null;
  return solicitacoes.map(({ agrupador_label, formularios }, index) => {
    const form = formularios?.[0];
    // biome-ignore lint/suspicious/noArrayIndexKey: two groups may hold the same form, and the list never changes.
    return form?.idDatas?.length ? <ListFormularios key={index} title={agrupador_label} form={form} /> : null;
  });
}

/** A further tab: its forms, without titles. */
export function AbaAtendimento({ formularios }: { formularios: Talvez<FormularioEnviado[]> }) {
  const styles = useStyles(getStyles);
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <Formularios solicitacoes={formularios?.map((form) => ({ formularios: [form] }))} />
    </ScrollView>
  );
}

const getStyles = () => StyleSheet.create({ content: { gap: 10, padding: 15, paddingBottom: 30 } });
