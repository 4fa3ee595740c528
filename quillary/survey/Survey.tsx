import { type ComponentRef, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardRoom } from '../../src/platform/keyboard/KeyboardRoom';
import { moveReader, type Spoken } from '../../src/platform/screenReader';
import { useSettled } from '../../src/platform/touch/settled';
import { clearValues } from '../form/clear';
import { getFormState, store, updateComponents } from '../store';
import type { FormBuilderParams } from '../types';
import { useColors, VersionNotice } from '../ui';
import { fixed } from '../ui/colors';
import { Pager, useSlide } from './Pager';
import { Question } from './Question';
import { needsNewerVersion, shownAnswer } from './questions';
import { NO_ERROR, useSurvey } from './useSurvey';
import { Button } from './widgets/Button';

interface SurveyProps
  extends Pick<FormBuilderParams, 'paddingHorizontal' | 'onSubmit' | 'PhonesBack' | 'auth' | 'enviroment'> {
  idSurvey: string;
}

/**
 * Removes all answers. The defaults are stored in the form in which the member will see them, so that they don't count
 * as changes.
 */
function empty(idSurvey: string) {
  store.dispatch(clearValues(idSurvey));
  const shown = (getFormState(idSurvey)?.components ?? []).map((question) => {
    const answer = shownAnswer(question);
    return { key: question.key, data: { ...question.data, defaultValue: answer, currentValue: answer } };
  });
  store.dispatch(updateComponents(shown, idSurvey));
}

/** A loaded survey, one question per page. It never opens with earlier answers: they may be somebody else's. */
export function Survey(props: SurveyProps) {
  const { idSurvey } = props;
  const [emptied, setEmptied] = useState<string>();
  useLayoutEffect(() => {
    empty(idSurvey);
    setEmptied(idSurvey);
  }, [idSurvey]);
  return emptied === idSurvey ? <Runner {...props} /> : null;
}

function Runner({ idSurvey, paddingHorizontal = 0, onSubmit, PhonesBack, auth, enviroment }: SurveyProps) {
  const { components, step, hasEarlier, stepError, onChangeComponent, next, prev, submit } = useSurvey(idSurvey);
  const { primary: primaryColor = '', error: errorColor = '' } = useColors(idSurvey);
  const { width } = useWindowDimensions();
  const { area, toTop, onLayout } = useScrollArea();
  const container = useRef<ComponentRef<typeof View>>(null);
  useKeyboardRoom(container);

  const shared = { primaryColor, errorColor, auth, enviroment, onChange: onChangeComponent };
  const slide = useSlide(step);
  const isSliding = slide.from !== slide.to;
  const heading = useRef<Spoken>(null);
  useEffect(() => {
    // Each slide ends with a screen reader at the new question.
    if (isSliding) return () => moveReader(heading.current);
  }, [isSliding]);
  const isLast = step === components.length - 1;
  const whenSettled = useSettled(step);
  const goOn = isLast ? whenSettled(() => onSubmit?.(submit())) : () => next(toTop);
  // Ignores taps during the slide, since a quick second tap was meant for the page that is leaving.
  const button = { primaryColor, waits: isSliding };
  return (
    <View ref={container} style={[styles.runner, { width }]}>
      {/* Also during the slide to the first question: a quick second press would close the survey. */}
      {PhonesBack && (hasEarlier || isSliding) && <PhonesBack onBack={() => isSliding || prev(toTop)} />}
      <ScrollView
        ref={area}
        onLayout={onLayout}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.area}
      >
        <Pager slide={slide} width={width}>
          {components.map((question, index) => (
            <View key={question.key} style={[styles.page, { paddingHorizontal }]}>
              {index === 0 && needsNewerVersion(components.slice(1)) && (
                <VersionNotice
                  idForm={idSurvey}
                  text="Uma das perguntas precisa de uma versão mais nova do aplicativo. Por favor, atualize o seu aplicativo antes de responder."
                />
              )}
              <Question
                question={question}
                headingRef={index === step ? heading : undefined}
                stepError={index === step ? stepError : NO_ERROR}
                {...shared}
              />
            </View>
          ))}
        </Pager>
      </ScrollView>
      <View style={[styles.bar, { paddingHorizontal }]}>
        {step > 0 && (
          <Button variant="secondary" {...button} style={styles.back} onPress={() => prev(toTop)}>
            ANTERIOR
          </Button>
        )}
        <Button variant="primary" {...button} onPress={goOn}>
          {isLast ? 'CONCLUIR' : 'PRÓXIMO'}
        </Button>
      </View>
    </View>
  );
}

/** Scrolls to the top of each new page, and to its end when the keyboard opens. */
function useScrollArea() {
  const area = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => area.current?.scrollToEnd({ animated: false }));
    return () => shown.remove();
  }, []);
  const toTop = () => {
    Keyboard.dismiss();
    area.current?.scrollTo({ y: 0, animated: false });
  };
  // The area may shrink only after the keyboard has opened, so it scrolls again.
  const onLayout = () => {
    if (Keyboard.isVisible()) area.current?.scrollToEnd({ animated: false });
  };
  return { area, toTop, onLayout };
}

const styles = StyleSheet.create({
  runner: { flex: 1, backgroundColor: fixed.light },
  area: { flexGrow: 1 },
  page: { paddingVertical: 24 },
  bar: {
    flexDirection: 'row',
    paddingVertical: 12,
    backgroundColor: fixed.light,
    boxShadow: `0 -2px 8px ${fixed.shadow}`,
  },
  back: { marginRight: 10 },
});
