import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { isInQueue } from '../../calls/meeting';
import { useSelector } from '../../core/store';
import { ProntoAtendimentoComponent } from '../../telecare/queue/ProntoAtendimentoComponent';
import { renderTabBar } from './renderTabBar';

/** The queue's banner over the bar. A screen may hide the bar; the banner stays, clear of the phone's own bar. */
export function TabBarWithPAComponent(props: BottomTabBarProps) {
  const hasBanner = useSelector(isInQueue);
  return (
    <>
      <ProntoAtendimentoComponent />
      {renderTabBar(props) ?? (hasBanner && <View style={{ height: props.insets.bottom }} />)}
    </>
  );
}
