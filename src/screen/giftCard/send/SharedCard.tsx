import type { ComponentRef, Ref } from 'react';
import { View } from 'react-native';
import { colors } from '@/commons/ui/theme';
import { useReceiptSharing } from '@/domain/operation/receipt/useReceiptSharing';
import { Card, type CardProps } from '../card/Card';

export const useCardSharing = () => useReceiptSharing('OlvanaBankReport');

/** The card with the margin that its picture gets: a JPEG would fill the round corners with black. */
export const SharedCard = ({ ref, ...card }: CardProps & { ref: Ref<ComponentRef<typeof View>> }) => (
  <View
    ref={ref}
    collapsable={false}
    style={{ alignSelf: 'center', padding: 8, backgroundColor: colors.white }}
  >
    <Card {...card} />
  </View>
);
