interface ActionSheetQuestion {
  title?: string;
  options: readonly string[];
  /** Index of the choice that closes the sheet; also the answer when it is closed otherwise. */
  cancelIndex: number;
}

/** The sheet of choices of iOS. Android has none: there the application asks in views of its own. */
export interface ActionSheet {
  /** The index of the chosen option. */
  choose(question: ActionSheetQuestion): Promise<number>;
}
