import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useSelector } from '../../core/store';
import type { SymbolName } from '../icons/SvgIcon';
import { Screen } from '../layout/Screen';
import { getCorPrimariaAplicacao } from '../theme';
import { Illustration } from './illustrations';
import { SucessoComponent } from './SucessoComponent';

interface SuccessPageProps extends ComponentProps<typeof SucessoComponent> {
  symbol?: SymbolName;
  badge?: SymbolName;
}

/** A whole screen that confirms a finished action. Without a `callback` its button goes back. */
export function SuccessPage({ symbol = 'task_alt', badge, ...content }: SuccessPageProps) {
  const navigation = useNavigation();
  const primary = useSelector(getCorPrimariaAplicacao);
  return (
    <Screen>
      <SucessoComponent
        imagem={<Illustration symbol={symbol} badge={badge} fill={primary} />}
        textoBotao="CONCLUIDO"
        // Ignores a second tap while the screen closes, which would also close the screen below.
        callback={() => navigation.isFocused() && navigation.goBack()}
        {...content}
      />
    </Screen>
  );
}
