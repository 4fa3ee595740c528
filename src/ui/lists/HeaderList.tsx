import { View } from 'react-native';
import { HeaderFuncionalidade } from '../header/HeaderFuncionalidade';
import { ListaOpcoesSolicitacao, type OpcaoSolicitacao } from './ListaOpcoesSolicitacao';

interface HeaderListProps {
  nomeFuncionalidade?: string;
  headerOptions?: readonly OpcaoSolicitacao[];
  paddingHorizontal?: number;
}

/** The big title of a list, with the cards of what can be done there. */
export function HeaderList({ nomeFuncionalidade, headerOptions, paddingHorizontal = 0 }: HeaderListProps) {
  const hasCards = Boolean(headerOptions?.length);
  return (
    <View style={{ paddingHorizontal, paddingBottom: hasCards ? 0 : 15 }}>
      <HeaderFuncionalidade title={nomeFuncionalidade} />
      {headerOptions && <ListaOpcoesSolicitacao opcoes={headerOptions} />}
    </View>
  );
}
