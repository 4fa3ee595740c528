import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
import { getLabelTipoUsuario } from '../../../billing';
import { DashedRule } from '../../../ui/layout';
import { CardBeneficiario } from '../../../ui/lists';
import { Box, Label, Value } from '../../detail/parts';
import type { DetalheAutorizacao } from '../types';

type Pessoa = ComponentProps<typeof CardBeneficiario>['beneficiario'];

export interface Pessoas {
  beneficiario: Pessoa;
  solicitante?: Pessoa | null;
}

export const toPessoas = (
  { solicitante, ...detalhe }: DetalheAutorizacao,
  [cor, corSolicitante]: string[],
): Pessoas => ({
  beneficiario: {
    nome: detalhe.nomeBeneficiario,
    matricula: detalhe.numeroCartaoBeneficiario,
    tipoBeneficiario: getLabelTipoUsuario(detalhe.idTipoBeneficiario),
    numeroContrato: detalhe.numeroContrato,
    cor,
  },
  solicitante: solicitante && {
    nome: solicitante.nomeSolicitante,
    matricula: solicitante.numeroCartaoSolicitante,
    tipoBeneficiario: getLabelTipoUsuario(solicitante.idTipoSolicitante),
    cor: corSolicitante,
  },
});

export const Participantes = ({
  beneficiario,
  solicitante,
  prestador,
}: Pessoas & Pick<DetalheAutorizacao, 'prestador'>) => (
  <Box>
    <View>
      <Label text="BENEFICIÁRIO" />
      <CardBeneficiario beneficiario={beneficiario} />
    </View>
    {solicitante && (
      <Divided label="SOLICITANTE">
        <CardBeneficiario beneficiario={solicitante} />
      </Divided>
    )}
    {prestador && (
      <Divided label="PRESTADOR">
        <Value font="SemiBold">{prestador.nome}</Value>
        {Boolean(prestador.especialidade) && <Value>{prestador.especialidade}</Value>}
      </Divided>
    )}
  </Box>
);

const Divided = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <>
    <DashedRule dashLength={1} dashGap={2} />
    <View>
      <Label text={label} />
      {children}
    </View>
  </>
);
