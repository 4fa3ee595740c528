import { StyleSheet } from 'react-native';
import { EmptyList } from '../../components';
import { asList } from '../../core/helpers/values';
import { useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import { FlatListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { keysOf } from './formats';
import { Mensagem, type MensagemConversa } from './Mensagem';
import { TabContent } from './TabContent';

interface ConversasProps {
  protocolo: Talvez<string | number>;
  /** Whose request it is. */
  idFuncionalidade?: string;
}

/** What the member and an attendant wrote in the operator's chat. */
export function Conversas({ protocolo, idFuncionalidade }: ConversasProps) {
  const styles = useStyles(getStyles);
  const request = useFetchData<MensagemConversa[], { messages?: MensagemConversa[] }>({
    configurado: true,
    idFuncionalidade,
    renewsOnReturnTo: 'screen',
    subject: protocolo,
    rota: { urlBase: 'historicoConversaChat', path: '', metodo: 'GET' },
    header: { protocolo },
    formatPayloadEntrada: (received) => asList(received?.messages),
  });
  const keys = keysOf(request.data ?? [], ({ msg_id }) => msg_id);
  return (
    <TabContent request={request}>
      {(messages) => (
        <FlatListBase
          tabIndex={0}
          data={messages}
          keyExtractor={(_, index) => keys[index]}
          renderItem={({ item }) => <Mensagem item={item} />}
          ListEmptyComponent={
            <EmptyList titulo="Não há conversas" mensagem="No momento não há nenhuma conversa registrada" />
          }
          contentContainerStyle={styles.list}
        />
      )}
    </TabContent>
  );
}

const getStyles = () => StyleSheet.create({ list: { gap: 14, padding: 15, paddingBottom: 20 } });
