import { View } from 'react-native';
import { colors } from '../ui/theme';
import { RowItem } from './RowItem';

export type InfoItem = {
  /** The label. */
  key?: string;
  value?: string | number | null;
  copy?: boolean;
};

type Props = { items: InfoItem[]; keyColor?: string; backgroundColor?: string };

const shades = [colors.grayLightReceipt, colors.grayApproxSnow];

/** Labels and their values, in stripes. */
export const ChequeInfoBox = ({ items, keyColor, backgroundColor = colors.grayApproxSnow }: Props) => (
  <View style={{ width: '100%', marginBottom: 16, borderRadius: 5, overflow: 'hidden', backgroundColor }}>
    {items.map(({ key, value, copy }, index) => (
      <RowItem
        // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and rows keep their places
        key={index}
        label={key ?? ''}
        value={value ?? ''}
        copy={copy}
        keyColor={keyColor}
        backgroundColor={shades[index % 2]}
      />
    ))}
  </View>
);
