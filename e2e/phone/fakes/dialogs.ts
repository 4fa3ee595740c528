import { constants, type Fake, kept, silent } from '../device.ts';

const buttons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** What the member chooses in the next sheets of iOS, one each. Without a choice a sheet stays open. */
export const sheetChoices = kept((): string[] => []);

/** The system's alerts stay open. A step that presses a button gives them an answer. */
export const fake: Fake = (device): ReturnType<Fake> => ({
  turbo:
    device.os === 'ios'
      ? {
          AlertManager: silent('alertWithArgs'),
          ActionSheetManager: {
            showActionSheetWithOptions: ({ options }: { options: string[] }, choose: (index: number) => void) => {
              const choice = sheetChoices(device).shift();
              if (choice) choose(options.indexOf(choice));
            },
            ...silent('showShareActionSheetWithOptions'),
          },
        }
      : {
          DialogManagerAndroid: {
            ...constants({ ...buttons, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
            ...silent('showAlert'),
          },
        },
});
