// Templates of requests and of surveys are lists of steps. The last one stands for the closing page: coming to it sends
// what the member has filled in.

interface Step {
  tipo?: string;
}

type IsShown<Kind extends Step> = (step: Kind | undefined) => unknown;

const tipo = 'encerramento';

/** Adds a closing step if the operator has forgotten it. Otherwise the last real step would be left out. */
export const withClosing = <Kind extends Step>(steps: Kind[], isShown: IsShown<Kind>, closing?: Kind) =>
  isShown(steps.at(-1)) ? [...steps, { ...closing, tipo }] : steps;

/** Whether the member would come to a step of a kind that only a newer version of the application shows. */
export const needsNewerVersion = <Kind extends Step>(steps: Kind[], isShown: IsShown<Kind>) =>
  steps.slice(0, -1).some((step) => step.tipo && step.tipo !== tipo && !isShown(step));
