interface ActionSheetQuestion {
  title?: string;
  options: readonly string[];
  /** Index of the cancel option. It is also the answer when the member closes the sheet by a touch outside. */
  cancelIndex: number;
}

/** The system's sheet of choices on iOS. Android has none: there the application shows views of its own. */
export interface ActionSheet {
  /** The index of the chosen option. */
  choose(question: ActionSheetQuestion): Promise<number>;
}
