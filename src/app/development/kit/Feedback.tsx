import { View } from 'react-native';
import { Button } from '../../../ui/button';
import {
  EmptyList,
  ErrorComponent,
  LoadingOpacity,
  LoadingScreen,
  mensagensPadrao,
  PanelPage,
  SucessoComponent,
  setErrorComponent,
} from '../../../ui/feedback';
import { ListComponentSkeleton } from '../../../ui/lists';
import { Sans } from '../../../ui/text';
import { States } from './Choices';
import { longMessage, nothing } from './samples';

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
  Convite: () => (
    <PanelPage symbol="fingerprint" title="Entre sem digitar a senha" text={longMessage} footer="Mude quando quiser.">
      <Button onPress={nothing}>Ativar agora</Button>
      <Button variant="link" onPress={nothing}>
        Agora não
      </Button>
    </PanelPage>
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
