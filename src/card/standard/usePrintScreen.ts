import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { pause } from '../../core/helpers/pause';
import { slugify } from '../../core/helpers/text';
import type { Beneficiario } from '../../core/member/types';
import { capture } from '../../platform/capture';
import { share } from '../../platform/share';
import { useSingleRun } from '../../ui/hooks/useSingleRun';

const LAYOUT_MS = 50;

async function print(tituloImagem: string, printScreenFunction: () => Promise<string>) {
  const address = await printScreenFunction();
  try {
    await share.file({ address, mimeType: 'image/png', name: tituloImagem });
  } finally {
    capture.release(address);
  }
}

/** Shares a picture of `view`, which takes its print layout meanwhile. A failure shares nothing and says nothing. */
export function usePrintScreen(beneficiario?: Beneficiario) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const { running, run } = useSingleRun(async () => {
    await pause(LAYOUT_MS);
    const nome = beneficiario?.dadosPessoais?.nome;
    const plano = beneficiario?.dadosDoPlano?.descricao;
    if (!nome || !plano) return;
    await print(`${slugify(nome)}_${slugify(plano)}_cartao.png`, () => capture.png(view)).catch(() => undefined);
  });
  return { view, orientacaoPrint: running, printScreen: run };
}
