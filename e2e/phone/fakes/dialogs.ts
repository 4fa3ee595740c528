import { constants, type Fake, silent } from '../device.ts';

const buttons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** The system's alerts and sheets stay open. A step that presses a button gives them an answer. */
export const fake: Fake = ({ os }): ReturnType<Fake> => ({
  turbo:
    os === 'ios'
      ? {
          AlertManager: silent('alertWithArgs'),
          ActionSheetManager: silent('showActionSheetWithOptions', 'showShareActionSheetWithOptions'),
        }
      : {
          DialogManagerAndroid: {
            ...constants({ ...buttons, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
            ...silent('showAlert'),
          },
        },
});
