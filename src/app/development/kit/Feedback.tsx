import { View } from 'react-native';
import {
  EmptyList,
  ErrorComponent,
  LoadingOpacity,
  LoadingScreen,
  mensagensPadrao,
  SucessoComponent,
  setErrorComponent,
} from '../../../ui/feedback';
import { ListComponentSkeleton } from '../../../ui/lists';
import { Sans } from '../../../ui/text';
import { States } from './States';
import { longMessage, nothing } from './texts';

const states = {
  Erro: () => <ErrorComponent callback={nothing} titleScreen="Boletos" />,
  'Erro do servidor': () => setErrorComponent({ statusCode: 500, message: longMessage, callback: nothing }),
  'Sem internet': () => setErrorComponent({ internetConnection: false, callback: nothing }),
  'Não encontrado': () => setErrorComponent({ statusCode: 404, titulo: 'Nenhum boleto em aberto' }),
  'Só texto': () => <ErrorComponent type="textOnly" />,
  'Lista vazia': () => <EmptyList textoBotao="NOVA SOLICITAÇÃO" callback={nothing} />,
  Sucesso: () => (
    <SucessoComponent
      titulo="Solicitação enviada"
      mensagem={longMessage}
      protocolo="2026-0410-778812"
      callback={nothing}
    />
  ),
  Carregando: () => <LoadingScreen />,
  'Sobre a tela': () => (
    <View style={{ flex: 1, padding: 15 }}>
      <Sans>{longMessage}</Sans>
      <LoadingOpacity carregando texto={`${mensagensPadrao.carregando} Isto pode levar alguns segundos.`} />
    </View>
  ),
  Simples: () => (
    <View style={{ flex: 1, padding: 15 }}>
      <Sans>{longMessage}</Sans>
      <LoadingOpacity carregando variant="simple" />
    </View>
  ),
  Esqueleto: () => <ListComponentSkeleton />,
};

export const Feedback = () => <States states={states} />;
