import { memo, use } from 'react';
import { View } from 'react-native';
import { formatDefaultDate } from '../../../core/helpers/dates';
import { asList } from '../../../core/helpers/values';
import { IsClosed } from '../../detail/Accordion';
import { NumberedBlock } from '../../detail/NumberedBlock';
import { Box, Field, Heading, Value } from '../../detail/parts';
import type { Evento, Nota, Procedimento } from '../types';

interface GrupoProcedimentosProps {
  evento: Evento;
  /** The same for all groups, so that they open and close together. */
  expansion: { expanded: boolean; onToggle: () => void };
}

export function GrupoProcedimentos({ evento, expansion }: GrupoProcedimentosProps) {
  const procedimentos = asList(evento.procedimentos);
  const isToggle = procedimentos.length !== 1;
  return (
    <>
      <Heading title={evento.descricaoAgrupador} expansion={isToggle && expansion} />
      {hasNote(evento.textos) && (
        <Box>
          <Note {...evento.textos} />
        </Box>
      )}
      {[...procedimentos.entries()].map(([place, procedimento]) => (
        <NumberedBlock
          key={`${procedimento.idEventoGuia}-${place}`}
          label={procedimento.descricao || `Procedimento ${place + 1}`}
          ordinal={place + 1}
          ordinalFont="LightItalic"
          initialHeight={58}
          isOpen={expansion.expanded}
          isToggle={isToggle}
        >
          <Campos {...procedimento} />
        </NumberedBlock>
      ))}
    </>
  );
}

const Optional = ({ label, value }: { label: string; value?: string | number | null }) =>
  value ? <Field label={label}>{value}</Field> : null;

/** A closed block has room for one line only; a second one would be cut off. */
function Servico({ descricao }: Pick<Procedimento, 'descricao'>) {
  const isClosed = use(IsClosed);
  return (
    <Field label="Tipo de serviço" numberOfLines={isClosed ? 1 : undefined}>
      {descricao}
    </Field>
  );
}

/** Memoised, because "Expandir todos" would otherwise draw the fields of every block again. */
const Campos = memo((procedimento: Procedimento) => (
  <>
    <Servico descricao={procedimento.descricao} />
    <Field label="Situação">{procedimento.situacao?.descricao}</Field>
    <Field label="Código">{procedimento.codigo}</Field>
    <Field label="Data Autorização">{formatDefaultDate(procedimento.dataAutorizacao)}</Field>
    <Field label="Quant. Solicitada">{procedimento.quantidadeSolicitada}</Field>
    <Optional label="Quant. autorizada" value={procedimento.quantidadeAutorizada} />
    <Optional label="Quant. Executada" value={procedimento.quantidadeExecutada} />
    <Optional label="Texto glosa" value={procedimento.textoGlosa} />
    {hasNote(procedimento.textoProcedimento) && <Note {...procedimento.textoProcedimento} />}
    {hasNote(procedimento.textoObservacao) && <Note {...procedimento.textoObservacao} />}
  </>
));

const asLabel = (titulo?: string) => `${titulo}:`;

export const Note = ({ titulo, descricao }: Nota) => (
  <View>
    {Boolean(titulo) && <Value font="SemiBold">{asLabel(titulo)}</Value>}
    {Boolean(descricao) && <Value>{descricao}</Value>}
  </View>
);

export const hasNote = (nota?: Nota | null) => Boolean(nota?.titulo || nota?.descricao);
