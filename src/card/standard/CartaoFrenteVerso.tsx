import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CartaoErro, loadErrorTexts } from '../CartaoErro';
import { LoadingCover } from '../LoadingCover';
import type { TextosCartao } from '../types';
import { Face } from './Face';
import { LoadingCartaoVirtual } from './LoadingCartaoVirtual';
import { cardSize } from './measures';
import type { DadosCarteirinha } from './useCartaoVirtual';
import { useFlip } from './useFlip';

export interface CartaoHandle {
  onFlip: () => void;
}

interface CartaoFrenteVersoProps {
  ref: Ref<CartaoHandle>;
  cartaoData: DadosCarteirinha;
  parametrosTextos: TextosCartao;
  /** Both faces at once, the front above the back. */
  orientacaoPrint: boolean;
}

const renderLoading = () => (
  <LoadingCover>
    <LoadingCartaoVirtual />
  </LoadingCover>
);

/** The standard card, which a tap turns over. */
export function CartaoFrenteVerso({ ref, cartaoData, parametrosTextos, orientacaoPrint }: CartaoFrenteVersoProps) {
  const { showsBack, flipAnimation, rotationFrom } = useFlip();
  const [failed, setFailed] = useState(false);
  useImperativeHandle(ref, () => ({ onFlip: flipAnimation }));

  if (failed) {
    return <CartaoErro size="landscape" {...loadErrorTexts(parametrosTextos)} onPress={() => setFailed(false)} />;
  }
  return (
    <View style={!orientacaoPrint && cardSize}>
      <Face
        html={cartaoData.htmlFrente}
        image={cartaoData.imageFrente}
        rotation={orientacaoPrint ? undefined : rotationFrom(0)}
        hidden={showsBack}
        renderLoading={renderLoading}
        onError={() => setFailed(true)}
      />
      <Face
        html={cartaoData.htmlVerso}
        image={cartaoData.imageVerso}
        rotation={orientacaoPrint ? undefined : rotationFrom(180)}
        hidden={!showsBack}
      />
      {/* A page swallows taps. Screen readers read the page and turn the card by the menu's button. */}
      <Pressable
        testID="card"
        accessible={false}
        tabIndex={-1}
        onPress={flipAnimation}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
