import { View } from 'react-native';
import { useConfig } from '../../core/functionalityConfig/useConfig';
import type { ContratoResumo, FamiliarLinha } from '../../core/member';
import { setErrorComponent } from '../feedback';
import { useStyles } from '../theme';
import { SelecaoBeneficiario } from './SelecaoBeneficiario';
import { SelecaoContrato } from './SelecaoContrato';
import { Skeleton } from './Skeleton';
import { getListStyles } from './styles';
import { type GrupoFamiliar, type GrupoFamiliarProps, isContrato, isSecao, useGrupoDoPerfil } from './useGrupoFamiliar';

interface EscolhaProps {
  callback: (escolha: FamiliarLinha | ContratoResumo) => void;
}

interface BeneficiarioAcessoFuncionalidadeProps
  extends EscolhaProps,
    Pick<GrupoFamiliarProps, 'initialCallback' | 'perfilUsuario'> {
  idFuncionalidade: string;
}

/** The people or contracts of a family group that has been loaded. */
export function EscolhaNoGrupo({ grupo, callback }: EscolhaProps & { grupo: GrupoFamiliar }) {
  const contratos = grupo.filter(isContrato);
  if (contratos.length > 0) return <SelecaoContrato contratos={contratos} callback={callback} />;
  return <SelecaoBeneficiario beneficiarios={grupo.filter(isSecao)} callback={callback} />;
}

/** Asks for whom a functionality is opened: a person of the family group, or a contract where the profile has those. */
export function BeneficiarioAcessoFuncionalidade(props: BeneficiarioAcessoFuncionalidadeProps) {
  const styles = useStyles(getListStyles);
  return (
    <View style={styles.screen}>
      <Content {...props} />
    </View>
  );
}

function Content({
  idFuncionalidade,
  callback,
  initialCallback,
  perfilUsuario,
}: BeneficiarioAcessoFuncionalidadeProps) {
  const config = useConfig(idFuncionalidade);
  const { beneficiarios, loadingGrupoFamiliar } = useGrupoDoPerfil({
    idFuncionalidade,
    initialCallback,
    perfilUsuario: perfilUsuario ?? config.perfilUsuario,
  });

  if (config.loadingConfigFuncionalidade || loadingGrupoFamiliar) return <Skeleton />;
  // A failed refresh doesn't matter where there is an older configuration.
  if (config.errorConfig && !config.configurado) {
    return setErrorComponent({ ...config.errorConfig, callback: config.fetchConfig });
  }

  return <EscolhaNoGrupo grupo={beneficiarios} callback={callback} />;
}
