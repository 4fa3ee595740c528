import { getFontFamily } from '../text';
import { type ColourState, getColors, getCorPrimariaAplicacao } from '../theme';
import { WEEK_HEIGHT } from './months';

const MARK_HEIGHT = 34;
const TOUCH_HEIGHT = 44;
const margin = (TOUCH_HEIGHT - MARK_HEIGHT) / 2;

/** The look of the days. A day can be touched above and below its mark too. */
export function getCalendarTheme(state: ColourState) {
  const { branco, preto33, cinzaCC } = getColors();
  const primary = getCorPrimariaAplicacao(state);
  return {
    weekVerticalMargin: (WEEK_HEIGHT - TOUCH_HEIGHT) / 2,
    textDayFontFamily: getFontFamily('Regular'),
    textDayFontWeight: '400' as const,
    dayTextColor: preto33,
    todayTextColor: primary,
    textDisabledColor: cinzaCC,
    selectedDayBackgroundColor: primary,
    selectedDayTextColor: branco,
    'stylesheet.day.period': {
      container: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: margin },
      fillers: { position: 'absolute', top: margin, left: 0, right: 0, height: MARK_HEIGHT, flexDirection: 'row' },
    },
  };
}
