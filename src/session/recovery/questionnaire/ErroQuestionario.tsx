import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getTextosRecuperarSenha } from '../../../core/config';
import { useDispatch, useSelector } from '../../../core/store';
import { getColors, useStyles } from '../../../ui/theme';
import { limpaFluxoQuestionario } from '../slice';
import { Notice } from './Notice';

/** The answers did not prove who the member is: the recovery starts over. */
export function ErroQuestionario() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const textos = useSelector(getTextosRecuperarSenha);

  const startOver = () => {
    dispatch(limpaFluxoQuestionario());
    navigation.dispatch(StackActions.replace('Identificacao'));
  };

  return (
    <SafeAreaView style={styles.screen}>
      <Notice
        icon="error"
        titulo={textos?.recuperarSenhaTituloIdentidadeNaoValidada}
        texto={textos?.recuperarSenhaTextoIdentidadeNaoValidada}
        textoBotao={textos?.recuperarSenhaQuestionariolabelTentarNovamente}
        onPress={startOver}
      />
    </SafeAreaView>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco } });
