import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import type { Textos } from '../../core/types';
import { CartaoErro, loadErrorTexts } from '../CartaoErro';
import { LoadingCover } from '../LoadingCover';
import { Face } from './Face';
import { LoadingCartaoVirtual } from './LoadingCartaoVirtual';
import { cardSize } from './measures';
import type { DadosCarteirinha } from './useCartaoVirtual';

export interface CartaoHandle {
  onFlip: () => void;
}

interface CartaoFrenteVersoProps {
  ref: Ref<CartaoHandle>;
  cartaoData: DadosCarteirinha;
  parametrosTextos: Textos;
  /** Shows both faces at once, the front above the back. */
  orientacaoPrint: boolean;
}

const renderLoading = () => (
  <LoadingCover>
    <LoadingCartaoVirtual />
  </LoadingCover>
);

/** Turns the card. A tap during a turn decides by the angle reached so far. */
function useFlip() {
  const [angle] = useState(() => new Animated.Value(0));
  const [showsBack, setShowsBack] = useState(false);
  const reached = useRef(0);

  useEffect(() => {
    const listener = angle.addListener(({ value }) => {
      reached.current = value;
    });
    return () => {
      angle.removeListener(listener);
      angle.stopAnimation();
    };
  }, [angle]);

  const flipAnimation = () => {
    const toBack = reached.current < 90;
    setShowsBack(toBack);
    Animated.spring(angle, { toValue: toBack ? 180 : 0, tension: 10, friction: 8, useNativeDriver: false }).start();
  };

  const rotationFrom = (start: number) =>
    angle.interpolate({ inputRange: [0, 180], outputRange: [`${start}deg`, `${start + 180}deg`] });

  return { showsBack, flipAnimation, rotationFrom };
}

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
      {/* Takes the taps, which the page would swallow. Screen readers turn the card by the menu's button. */}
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
