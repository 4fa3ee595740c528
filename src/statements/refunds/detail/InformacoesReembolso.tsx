import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { asList } from '../../../core/helpers/values';
import type { Talvez } from '../../../core/types';
import { CardBeneficiario } from '../../../ui/lists';
import { Box, CopyRow, Field, Heading, Label } from '../../detail/parts';
import type { DadosReembolso } from '../types';

interface InformacoesReembolsoProps {
  detalheReembolso: DadosReembolso;
  beneficiario: Talvez<ComponentProps<typeof CardBeneficiario>['beneficiario']>;
}

export function InformacoesReembolso({ detalheReembolso, beneficiario }: InformacoesReembolsoProps) {
  const { numeroProtocolo, numeroGuiaReembolso, complementos } = detalheReembolso;
  return (
    <>
      <Box>
        <CopyRow label="PROTOCOLO" name="Protocolo" value={numeroProtocolo} />
        {Boolean(numeroGuiaReembolso) && <CopyRow label="Nº DA GUIA" name="Nº da Guia" value={numeroGuiaReembolso} />}
      </Box>
      {beneficiario && (
        <Box>
          <View>
            <Label text="BENEFICIÁRIO" />
            <CardBeneficiario beneficiario={beneficiario} />
          </View>
        </Box>
      )}
      {[...asList(complementos).entries()].map(([place, { titulo, campos }]) => (
        <View key={place}>
          <Heading title={titulo} />
          <Box>
            {[...asList(campos).entries()].map(([row, campo]) => (
              <Field key={row} label={campo.titulo}>
                {campo.valor}
              </Field>
            ))}
          </Box>
        </View>
      ))}
    </>
  );
}
