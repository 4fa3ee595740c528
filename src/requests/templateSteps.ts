// Templates of requests and of surveys are lists of steps. The last one stands for the closing page: coming to it sends
// what the member has filled in.

interface Step {
  tipo?: string;
}

type IsShown<Kind extends Step> = (step: Kind | undefined) => unknown;

const tipo = 'encerramento';

/** Puts the closing step last, wherever the operator has placed it, and adds one if they have forgotten it. */
export function withClosing<Kind extends Step>(steps: Kind[], isShown: IsShown<Kind>) {
  const own = steps.find((step) => step.tipo === tipo);
  if (!own && !isShown(steps.at(-1))) return steps;
  return [...steps.filter((step) => step.tipo !== tipo), own ?? ({ tipo } as Kind)];
}

/** Whether the member would come to a step of a kind that only a newer version of the application shows. */
export const needsNewerVersion = <Kind extends Step>(steps: Kind[], isShown: IsShown<Kind>) =>
  steps.slice(0, -1).some((step) => step.tipo && !isShown(step));
