import { useEffect } from 'react';
import { callWay } from '../../platform/callWay';
import { IncomingCall } from '../systemCall/IncomingCall';

export function useCallKeep() {
  useEffect(() => {
    if (callWay() !== 'ios') return;
    IncomingCall.configure();
    return IncomingCall.removeEvents;
  }, []);
}
