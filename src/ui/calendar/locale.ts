import { getDefaultLocale } from 'react-native-calendars/src/services';
import { EnumDias, EnumDiasAbreviatura, EnumMeses, EnumMesesAbreviatura } from '../../core/helpers/dates';

/** The names that every calendar of the application uses, in what it shows and in what a screen reader says. */
Object.assign(getDefaultLocale(), {
  monthNames: EnumMeses,
  monthNamesShort: EnumMesesAbreviatura,
  dayNames: EnumDias,
  dayNamesShort: EnumDiasAbreviatura,
  today: 'Hoje',
  formatAccessibilityLabel: "dddd, d 'de' MMMM 'de' yyyy",
});
