import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { Choices } from './Choices';

/** The states of components that fill a screen, one at a time. */
export function States<Name extends string>({ states }: { states: Record<Name, ComponentType> }) {
  const names = Object.keys(states) as Name[];
  const [name, setName] = useState(names[0]);
  const State: ComponentType = states[name];
  return (
    <View style={{ flex: 1 }}>
      <Choices names={names} chosen={name} onChoose={setName} />
      <View key={name} style={{ flex: 1 }}>
        <State />
      </View>
    </View>
  );
}
