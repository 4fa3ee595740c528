import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What `ask` found out about the question; undefined until then. Each question is asked once, and a late answer to an
 * earlier one is dropped. Nothing is asked while the question is undefined. `ask` must not reject.
 */
export function useAnswer<Answer>(
  question: string | undefined,
  ask: (question: string) => Promise<Answer>,
): Answer | undefined {
  const [latest, setLatest] = useState<{ question: string; answer: Answer }>();
  const askNow = useEffectEvent(ask);

  useEffect(() => {
    if (question === undefined) return;
    let isAwaited = true;
    void askNow(question).then((answer) => isAwaited && setLatest({ question, answer }));
    return () => {
      isAwaited = false;
    };
  }, [question]);

  return latest && latest.question === question ? latest.answer : undefined;
}
