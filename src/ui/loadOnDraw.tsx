import { type ComponentType, type FunctionComponent, useState } from 'react';

/** A component whose code loads when it is first drawn. Don't call this while a component is drawn. */
export function loadOnDraw<Props extends object>(load: () => ComponentType<Props>): FunctionComponent<Props> {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the file that asks for it loads.
  return function LoadedOnDraw(props: Props) {
    const [Component] = useState(load);
    return <Component {...props} />;
  };
}
