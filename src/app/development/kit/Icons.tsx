import { StyleSheet, View } from 'react-native';
import { getCorPrimariaAplicacao } from '../../../core/colourScheme/slice';
import { useSelector } from '../../../core/store';
import { DynamicIcon, StaticIcon, SvgIcon } from '../../../ui/icons';
import { dashboardSymbols, kitSymbols } from '../../../ui/icons/symbols';
import { Sans } from '../../../ui/text';
import { useStyles } from '../../../ui/theme';
import { Example, Examples } from './Example';
import { addressOf } from './samples';

const addresses = ['cuidado.svg', 'mares.png', 'nenhum.svg', 'nenhuma.png'];

export function Icons() {
  const styles = useStyles(getStyles);
  const fill = useSelector(getCorPrimariaAplicacao);
  return (
    <Examples>
      <Example title="DynamicIcon: desenhos com nome">
        <View style={styles.grid}>
          {[...Object.keys(dashboardSymbols), 'Dash_desconhecido'].map((name) => (
            <View key={name} style={styles.cell}>
              <DynamicIcon name={name} fill={fill} width={28} height={28} />
              <Sans numberOfLines={2} style={styles.name}>
                {name.replace('Dash_', '').replaceAll('_', ' ')}
              </Sans>
            </View>
          ))}
        </View>
      </Example>
      <Example title="DynamicIcon: endereços; os dois últimos não carregam">
        <View style={styles.grid}>
          {addresses.map((file) => (
            <View key={file} style={styles.cell}>
              <DynamicIcon name={addressOf(file)} width={28} height={28} />
              <Sans style={styles.name}>{file}</Sans>
            </View>
          ))}
        </View>
      </Example>
      <Example title="SvgIcon e StaticIcon">
        <View style={styles.grid}>
          {kitSymbols.map((name) => (
            <SvgIcon key={name} name={name} fill={fill} />
          ))}
          {['Switch_off', 'Switch_on', 'Arrow_chevron'].map((name) => (
            <StaticIcon key={name} name={name} fill={fill} />
          ))}
        </View>
      </Example>
    </Examples>
  );
}

const getStyles = () =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, columnGap: 8 },
    cell: { width: 66, alignItems: 'center' },
    name: { marginTop: 4, fontSize: 9, textAlign: 'center' },
  });
