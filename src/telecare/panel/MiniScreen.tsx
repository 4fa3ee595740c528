import { Image, StyleSheet, View } from 'react-native';
import Placeholder_doctor from '../../assets/pictures/doctor.png';
import { Sans } from '../../components';
import { dateToHour, EnumDateFormat, formatByFormato, toPhoneClock } from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';
import { useStyles } from '../../ui/theme';
import { Person, PlaceholderUser } from './parts';

/** The fields that an appointment and a consultation of the programme have in common. */
interface Summary {
  dataHora?: Talvez<string>;
  paciente?: Talvez<{ nome?: Talvez<string>; urlFoto?: Talvez<string> }>;
  profissional?: Talvez<{ descricao?: Talvez<string>; urlFoto?: Talvez<string> }>;
}

const formatDay = (dataHora: string) =>
  `${formatByFormato(dataHora, EnumDateFormat.day)} ${formatByFormato(dataHora, EnumDateFormat.monthShort)}`;

/** Shows the time of a consultation, the patient and the professional. */
export function MiniScreen({ agenda: { dataHora, paciente, profissional } }: { agenda: Summary }) {
  const styles = useStyles(getStyles);
  const hour = dateToHour(toPhoneClock(dataHora));
  const doctor = <Image source={Placeholder_doctor} style={styles.doctor} />;
  return (
    <View style={styles.row}>
      <View style={[styles.column, styles.date]}>
        <Sans font="SemiBold" numberOfLines={1} maxFontSizeMultiplier={1.5} style={styles.day}>
          {dataHora && formatDay(dataHora)}
        </Sans>
        <Sans style={styles.hour}>{hour && `${hour}h`}</Sans>
      </View>
      <View style={styles.column}>
        <Person name={paciente?.nome} photo={paciente?.urlFoto} placeholder={<PlaceholderUser />} />
      </View>
      <View style={styles.column}>
        <Person name={profissional?.descricao} photo={profissional?.urlFoto} placeholder={doctor} />
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', paddingHorizontal: 9 },
    column: { flex: 1 },
    date: { alignItems: 'center', justifyContent: 'center' },
    day: { fontSize: 20 },
    hour: { fontSize: 14 },
    doctor: { width: '100%', height: '100%' },
  });
