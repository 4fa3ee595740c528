import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig, useFetchData } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import { ScreenFrame } from '../../ui/frame';
import { useScrolledHeader } from '../../ui/header';
import { DocumentsByType } from './DocumentsByType';
import { FooterButton } from './listParts';
import type { DeclaracaoRoutes } from './routes';
import { mapListaDeclaracoes } from './sections';
import type { Declaracao, ParametrosDeclaracao, TipoDeclaracao } from './types';
import { usePeriodFlow } from './usePeriodFlow';

const toSections = (answer: Talvez<{ tipoDeclaracoes?: Talvez<TipoDeclaracao[]> }>) =>
  mapListaDeclaracoes(answer?.tipoDeclaracoes);

export function ListaDeclaracoes({ navigation }: StackScreenProps<DeclaracaoRoutes, 'ListaDeclaracoes'>) {
  const config = useConfig<ParametrosDeclaracao>(EnumFuncionalidade.Declaracao, {
    fetchOnOpen: true,
    clearOnClose: true,
  });
  const request = useFetchData({ ...config.route('lista'), formatPayloadEntrada: toSections });
  const title = useFuncionalidade(EnumFuncionalidade.Declaracao).getInfoFuncionalidade()?.nome;
  const scrolled = useScrolledHeader(title);
  const askForPeriod = usePeriodFlow();
  const {
    tituloErro = 'Nenhuma declaração disponível',
    textoErro = 'Não localizamos declarações disponíveis. Caso não tenha encontrado o que busca, por favor entre em contato com o suporte.',
  } = config.parametrosFuncionalidade ?? {};

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled}>
      {(sections) => (
        <DocumentsByType<Declaracao, (typeof sections)[number]>
          title={title}
          sections={sections}
          keyExtractor={({ idDeclaracao }, index) => `${idDeclaracao}-${index}`}
          onOpen={(declaracao) => navigation.navigate('DeclaracaoPdf', declaracao)}
          renderSectionFooter={({ section }) =>
            section.ativaSelecaoPeriodo ? (
              <FooterButton
                label={section.textoSelecaoPeriodo}
                onPress={() => askForPeriod(section.idTipoDeclaracao)}
              />
            ) : null
          }
          empty={{ titulo: tituloErro, mensagem: textoErro }}
          scrolled={scrolled}
        />
      )}
    </ScreenFrame>
  );
}
