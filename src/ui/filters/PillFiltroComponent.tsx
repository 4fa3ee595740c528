import { useState } from 'react';
import { useSelector } from '../../core/store';
import { SvgIcon } from '../icons';
import { getColors, getCorPrimariaAplicacao } from '../theme';
import { ModalContainer } from './ModalContainer';
import { Pill } from './Pill';
import type { FiltroCallback, FiltroComponent } from './records';
import { isSelectedFiltro } from './selection';

interface PillFiltroProps {
  item: FiltroComponent;
  callback: FiltroCallback;
  exibeValorPadrao?: boolean;
  idFuncionalidade?: string | null;
}

/** One filter in the bar. With `acessoRapido` a press opens only this filter, or runs its `action`. */
export function PillFiltroComponent({ item, callback, exibeValorPadrao, idFuncionalidade }: PillFiltroProps) {
  const [visible, setVisible] = useState(false);
  const primary = useSelector(getCorPrimariaAplicacao);
  const active = isSelectedFiltro(item);
  const close = () => setVisible(false);

  const apply: FiltroCallback = (id, selecionado) => {
    callback(id, selecionado);
    close();
  };

  return (
    <>
      <Pill
        title={item.titulo}
        active={active}
        disabled={!item.acessoRapido}
        onPress={item.action ?? (() => setVisible(true))}
      >
        {item.acessoRapido && (
          <SvgIcon name="keyboard_arrow_down" width={12} height={12} fill={active ? getColors().branco : primary} />
        )}
      </Pill>
      <ModalContainer
        visible={visible}
        title={item.titulo}
        component={item}
        callback={apply}
        closeModal={close}
        exibeValorPadrao={exibeValorPadrao}
        idFuncionalidade={idFuncionalidade}
      />
    </>
  );
}
