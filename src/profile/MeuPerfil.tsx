import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Button, LoadingOpacity, Sans } from '../components';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { setConfigFuncionalidade } from '../core/functionalityConfig/slice';
import { differenceInYears } from '../core/helpers/dates';
import { useLogin } from '../core/member';
import { getLoadingUser, hasValidUser } from '../core/member/slice';
import { useDispatch, useSelector } from '../core/store';
import { PictureScroll, Screen } from '../ui/layout';
import { MenuVertical } from '../ui/lists/MenuVertical';
import { getColors, useStyles } from '../ui/theme';
import { FaixaPerfil } from './FaixaPerfil';
import { SkeletonPerfil } from './SkeletonPerfil';
import {
  getLabelBotaoLogar,
  getLoadingMeuPerfil,
  getMensagemVisitante,
  getOferta,
  getTituloVisitante,
} from './selectors';
import { useMenus } from './useMenus';

/** Whose profile it is; a visitor is greeted by the operator. */
function Pessoa() {
  const styles = useStyles(getStyles);
  const dados = useLogin().getDadosGerais();
  const tituloVisitante = useSelector(getTituloVisitante);
  const idade = differenceInYears(new Date(), String(dados?.dataNascimento ?? ''));
  return (
    <View>
      <Sans font="SemiBold" accessibilityRole="header" style={styles.name}>
        {dados ? dados.nome : tituloVisitante}
      </Sans>
      {Number.isFinite(idade) && <Sans style={styles.small}>{`${idade} anos`}</Sans>}
    </View>
  );
}

function Entrar() {
  const styles = useStyles(getStyles);
  const { navigate } = useNavigation();
  const label = useSelector(getLabelBotaoLogar);
  const mensagem = useSelector(getMensagemVisitante);
  return (
    <>
      <Button size="grande" onPress={() => navigate('Login')}>
        {label}
      </Button>
      {Boolean(mensagem) && <Sans style={styles.small}>{mensagem}</Sans>}
    </>
  );
}

function Conteudo() {
  const styles = useStyles(getStyles);
  const isLogged = useSelector(hasValidUser);
  const { conta, aplicativo, sandbox } = useMenus();
  return (
    <>
      <FaixaPerfil />
      <View style={styles.content}>
        <Pessoa />
        {isLogged ? <MenuVertical items={conta} /> : <Entrar />}
        <MenuVertical items={aplicativo} />
        {sandbox.length > 0 && <MenuVertical items={sandbox} />}
      </View>
    </>
  );
}

/** The profile tab: who is here, and the ways to what is theirs, to help and out. */
export function MeuPerfil() {
  const styles = useStyles(getStyles);
  const dispatch = useDispatch();
  const oferta = useSelector(getOferta);
  const loading = useSelector(getLoadingMeuPerfil);
  const leaving = useSelector(getLoadingUser);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToTop(scroll);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the operator may have changed the profile with the rest.
  useEffect(() => {
    dispatch(setConfigFuncionalidade(EnumFuncionalidade.MeuPerfil));
  }, [oferta, dispatch]);

  return (
    <Screen edges={[]}>
      <PictureScroll ref={scroll} contentContainerStyle={styles.page}>
        {loading ? <SkeletonPerfil /> : <Conteudo />}
      </PictureScroll>
      <LoadingOpacity carregando={leaving} />
    </Screen>
  );
}

const getStyles = () =>
  StyleSheet.create({
    page: { paddingBottom: 24 },
    content: { padding: 24, paddingTop: 12, gap: 20 },
    name: { fontSize: 20, lineHeight: 28, textAlign: 'center' },
    small: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: getColors().cinza55 },
  });
