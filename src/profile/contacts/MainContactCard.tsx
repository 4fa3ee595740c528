import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { ContactButton, contactIcons, openContact } from '../../ui/contacts';
import { DynamicIcon } from '../../ui/icons';
import { useSimpleListModal } from '../../ui/overlays/SimpleListActionModal';
import { getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { ContactCard } from './ContactCard';
import type { ContatosRoutes } from './routes';
import type { MainButton, MainContact } from './types';

const captions: Record<MainButton['tipo'], string> = {
  telefone: 'Ligar',
  endereco: 'Ver mapa',
  link: 'Abrir link',
  whatsapp: 'Conversar',
  email: 'Email',
};

const dial = (value: string) => openContact({ type: 'telefone', value });

function usePress({ title, buttons }: MainContact) {
  const { navigate } = useStackNavigation<ContatosRoutes>();
  const { show } = useSimpleListModal();
  const phones = buttons.flatMap((button) =>
    button.tipo === 'telefone' ? [{ descricao: button.label ?? '', value: button.value ?? '', action: dial }] : [],
  );
  return (button: MainButton) => {
    if (button.tipo === 'endereco') {
      const { endereco, ...coords } = button.value;
      return navigate('VerMapa', { endereco, titulo: title, coords });
    }
    if (button.tipo === 'telefone' && phones.length > 1) return show({ title: 'Ligar para', list: phones });
    openContact({ type: button.tipo, value: button.value });
  };
}

export function MainContactCard({ contact }: { contact: MainContact }) {
  const styles = useStyles(getStyles);
  const color = useSelector(getCorPrimariaAplicacao);
  const press = usePress(contact);
  const { icon, title, subtitle, buttons } = contact;
  const rounded = buttons.length > 2;
  return (
    <ContactCard
      picture={<DynamicIcon name={icon} width={40} height={40} fill={color} />}
      title={title}
      subtitle={subtitle}
    >
      {buttons.length > 0 && (
        <View style={[styles.buttons, rounded && styles.discs]}>
          {buttons.map((button, place) => (
            <ContactButton
              // biome-ignore lint/suspicious/noArrayIndexKey: the entries have no id, and never move.
              key={place}
              icon={contactIcons[button.tipo]}
              rounded={rounded}
              fullWidth={!rounded || buttons.length === 4}
              style={buttons.length > 4 && styles.third}
              onPress={() => press(button)}
            >
              {captions[button.tipo]}
            </ContactButton>
          ))}
        </View>
      )}
    </ContactCard>
  );
}

const getStyles = () =>
  StyleSheet.create({
    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
    discs: { justifyContent: 'space-evenly', columnGap: 0, rowGap: 14 },
    third: { width: '33%' },
  });
