import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { isInQueue } from '../../calls/meeting';
import { useSelector } from '../../core/store';
import { ProntoAtendimentoComponent } from '../../telecare/queue/ProntoAtendimentoComponent';
import { renderTabBar } from './renderTabBar';

/** The tab bar, with the queue's banner above it. If a screen hides the tab bar, the banner stays. */
export function TabBarWithPAComponent(props: BottomTabBarProps) {
  const hasBanner = useSelector(isInQueue);
  return (
    <>
      <ProntoAtendimentoComponent />
      {renderTabBar(props) ?? (hasBanner && <View style={{ height: props.insets.bottom }} />)}
    </>
  );
}
