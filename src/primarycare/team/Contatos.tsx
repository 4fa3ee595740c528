import { StyleSheet, View } from 'react-native';
import { ContactButton, contactIcons, openContact } from '../../ui/contacts';
import { useStyles } from '../../ui/theme';
import type { ProfissionalResponsavel } from './types';

const kinds = new Map<string, { label: string; type: keyof typeof contactIcons }>([
  ['telefone', { label: 'Ligar', type: 'telefone' }],
  ['telefoneCelular', { label: 'Ligar', type: 'telefone' }],
  ['email', { label: 'E-mail', type: 'email' }],
  ['whatsapp', { label: 'Conversar', type: 'whatsapp' }],
  ['link', { label: 'Abrir link', type: 'link' }],
]);

export function Contatos({ contato }: Pick<ProfissionalResponsavel, 'contato'>) {
  const styles = useStyles(getStyles);
  const contatos = Object.entries(contato ?? {}).flatMap(([key, value]) => {
    const kind = kinds.get(key);
    return kind && value ? [{ ...kind, key, value }] : [];
  });
  if (contatos.length === 0) return null;

  const rounded = contatos.length > 2;
  return (
    <View style={[styles.row, rounded && styles.discs]}>
      {contatos.map(({ key, label, type, value }) => (
        <ContactButton
          key={key}
          icon={contactIcons[type]}
          rounded={rounded}
          fullWidth={!rounded}
          onPress={() => openContact({ type, value })}
          style={!rounded && styles.pill}
        >
          {label}
        </ContactButton>
      ))}
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
    discs: { columnGap: 2 },
    pill: { gap: 5, paddingHorizontal: 6 },
  });
