import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { pause } from '../../core/helpers/pause';
import { slugify } from '../../core/helpers/text';
import type { Beneficiario } from '../../core/member/types';
import { capture } from '../../platform/capture';
import { share } from '../../platform/share';
import { useSingleRun } from '../../ui/hooks/useSingleRun';
import { useStillShown } from '../../ui/hooks/useStillShown';

const LAYOUT_MS = 50;

async function print(tituloImagem: string, printScreenFunction: () => Promise<string>, isStillShown: () => boolean) {
  const address = await printScreenFunction();
  try {
    await share.file({ address, mimeType: 'image/png', name: tituloImagem }, isStillShown);
  } finally {
    capture.release(address);
  }
}

/** Shares a picture of `view`, which has its print layout meanwhile. Failures are not reported to the member. */
export function usePrintScreen(beneficiario?: Beneficiario) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const remember = useStillShown();
  const { running, run } = useSingleRun(async () => {
    const isStillShown = remember();
    await pause(LAYOUT_MS);
    const nome = beneficiario?.dadosPessoais?.nome;
    const plano = beneficiario?.dadosDoPlano?.descricao;
    if (!nome || !plano) return;
    const titulo = `${slugify(nome)}_${slugify(plano)}_cartao.png`;
    await print(titulo, () => capture.png(view), isStillShown).catch(() => undefined);
  });
  return { view, orientacaoPrint: running, printScreen: run };
}
