import { View } from 'react-native';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { useAppSelector } from '@/state/hooks';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** Takes the chosen type's `value`. The sheet stays open until its owner closes it. */
  onSelect: (value: string) => void;
};

/** The kinds of persons that may receive a cheque. */
export function SelectPersonTypeSheet({ isOpen, onClose, onSelect }: Props) {
  const customerTypes = useAppSelector(({ customerType }) => customerType.objects);
  return (
    <SheetModalNew isOpen={isOpen} onClose={onClose}>
      <View style={{ width: '100%', padding: 8 }}>
        {customerTypes.map(({ value, title }) => (
          <Pressable key={value} onPress={() => onSelect(value)} style={{ padding: 14 }}>
            <Text style={{ textAlign: 'right' }}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </SheetModalNew>
  );
}
