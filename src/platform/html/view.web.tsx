import { type ComponentProps, useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';

type Renderer = typeof import('./HtmlContentView');

const RETRY_MS = 2000;

let fetched: Renderer | undefined;

/** The renderer is a script of its own, so that the start doesn't load it. A failed load is repeated. */
function useRenderer() {
  const [renderer, setRenderer] = useState(fetched);
  useEffect(() => {
    if (renderer) return;
    const ask = async () => {
      fetched = await import('./HtmlContentView').catch(() => fetched);
      setRenderer(fetched);
    };
    void ask();
    const timer = setInterval(ask, RETRY_MS);
    return () => clearInterval(timer);
  }, [renderer]);
  return renderer;
}

export function HtmlContentView(props: ComponentProps<Renderer['HtmlContentView']>) {
  const renderer = useRenderer();
  if (!renderer) return <ActivityIndicator accessibilityLabel="Carregando" color={props.linkColor} />;
  return <renderer.HtmlContentView {...props} />;
}
