import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { EmptyState } from '@/commons/components/EmptyState';

/** The information box at the head of a step. */
export const Notice = (props: ComponentProps<typeof EmptyState>) => (
  <View style={{ marginBottom: 16 }}>
    <EmptyState type="info" {...props} />
  </View>
);
