/*
 * Lists each slice with its colour, title and share. Whether onSelect is given decides between a
 * compact list and one with larger, pressable rows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { isolate } from '@/commons/ui/isolate';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { fonts } from '@/commons/ui/theme';
import { percentText, type Slice } from './charts';

type Props = { slices: Slice[]; selected?: Slice; onSelect?: (slice: Slice) => void };

/** What the pie's colours mean. Its rows select too: a thin slice is hard to hit. */
export const Legend = ({ slices, selected, onSelect }: Props) => (
  <ScrollView nestedScrollEnabled style={{ flex: 1 }} contentContainerStyle={styles.rows}>
    {slices.map((slice) => {
      // The colour tells apart slices whose titles are the same or empty.
      const key = slice.title + slice.color;
      // The row has its own key for when it is returned bare. An empty title is filtered out,
      // leaving the percentage without a colon.
      const row = (
        <Row key={key} style={{ gap: 8, paddingVertical: onSelect ? 7 : 1 }}>
          <View style={[styles.square, { backgroundColor: slice.color }]} />
          <Text
            size={onSelect ? fonts.mediumFont : fonts.xSmallFont}
            weight={slice === selected ? 'Bold' : 'Medium'}
            style={{ flex: 1 }}
          >
            {[slice.title, isolate(`${percentText(slice)}%`)].filter(Boolean).join(' : ')}
          </Text>
        </Row>
      );
      return onSelect ? (
        <Pressable key={key} onPress={() => onSelect(slice)}>
          {row}
        </Pressable>
      ) : (
        row
      );
    })}
  </ScrollView>
);

/**
 * With flexGrow a few rows sit centred, while many still scroll.
 */
const styles = StyleSheet.create({
  rows: { flexGrow: 1, justifyContent: 'center' },
  square: { width: 15, height: 15, borderRadius: 2 },
});
