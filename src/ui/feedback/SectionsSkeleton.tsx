import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { mensagensPadrao } from '../../core/messages';
import { BaseShimmer } from './BaseShimmer';

type Block = ComponentProps<typeof BaseShimmer>;

interface SectionsSkeletonProps {
  /** Stands before the first section. */
  children?: ReactNode;
  header: Block;
  row: Block;
}

const sections = ['a', 'b', 'c'];
const rows = ['1', '2', '3'];

/** Three sections of three rows each, while a list loads. */
export function SectionsSkeleton({ children, header, row }: SectionsSkeletonProps) {
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={mensagensPadrao.carregando}>
      {children}
      {sections.map((section) => (
        <View key={section}>
          <BaseShimmer {...header} marginTop={20} />
          {rows.map((place) => (
            <BaseShimmer {...row} key={place} marginTop={10} />
          ))}
        </View>
      ))}
    </View>
  );
}
