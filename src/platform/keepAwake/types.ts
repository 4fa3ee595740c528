/** The screen neither dims nor locks while the component that calls it is drawn. A refusal is ignored. */
export type UseKeepAwake = () => void;
