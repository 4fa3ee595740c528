import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { renderizadorFuncionalidade } from '../../core/functionalities/open';
import { BaseApi } from '../../core/http/BaseApi';
import { useContentWidth, useStyles } from '../theme';
import { ImageWithLoading } from './ImageWithLoading';
import { openURL } from './openURL';

/** The values of a banner's field `tipo_direcionamento`: what it opens. */
const EnumTipoDirecionamento = { FUNCIONALIDADE: 1, LINKDAWEB: 2 } as const;

/** Contexts with a fixed number in the record of accesses. Any other context is the id of a functionality. */
const EnumContextoAcesso = { banner: 100000, acessoAplicacao: 100001, tempoAtividadeApp: 100002 } as const;

export interface Banner {
  id: number | string;
  url_imagem: string;
  tipo_direcionamento?: number | null;
  /** The web address to open, or the record inside the functionality. */
  id_registro?: string | null;
  id_funcionalidade?: number | string | null;
}

/** Opens the banner's address or functionality. Gives false if that fails. */
async function openBanner({ tipo_direcionamento, id_registro, id_funcionalidade }: Banner): Promise<boolean> {
  if (tipo_direcionamento === EnumTipoDirecionamento.LINKDAWEB) {
    return openURL(id_registro).then(
      () => true,
      () => false,
    );
  }
  // As text, because 0 is a valid id: that of the news.
  const id = String(id_funcionalidade ?? '');
  if (tipo_direcionamento !== EnumTipoDirecionamento.FUNCIONALIDADE || !id) return false;
  return renderizadorFuncionalidade(id, { id_registro }).navigated;
}

/** One of the operator's banners. While its picture can't be loaded, it ignores presses. */
export function ItemCarrosel({ item }: { item: Banner }) {
  const styles = useStyles(getStyles);
  const width = useContentWidth() - 70;
  const [failed, setFailed] = useState(false);

  const press = async () => {
    if (failed || !(await openBanner(item))) return;
    new BaseApi().registraAcesso({ idContexto: EnumContextoAcesso.banner, idRegistro: item.id });
  };

  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Banner" onPress={press}>
      <ImageWithLoading
        source={{ uri: item.url_imagem }}
        style={[styles.picture, { width }]}
        onLoad={() => setFailed(false)}
        onError={() => setFailed(true)}
      />
    </Pressable>
  );
}

const getStyles = () => StyleSheet.create({ picture: { aspectRatio: 32 / 15, borderRadius: 10 } });
