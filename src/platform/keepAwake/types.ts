/** Keeps the screen on while the component that calls it is drawn. If the system refuses, nothing happens. */
export type UseKeepAwake = () => void;
