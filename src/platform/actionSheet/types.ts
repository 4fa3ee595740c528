export interface ActionSheetQuestion {
  title?: string;
  options: readonly string[];
  /** Index of the choice that closes the sheet; also the answer when it is closed otherwise. */
  cancelIndex: number;
}

export interface ActionSheet {
  /** The index of the chosen option. */
  choose(question: ActionSheetQuestion): Promise<number>;
}
