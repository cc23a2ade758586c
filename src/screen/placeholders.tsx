import { createElement } from 'react';
import { View } from 'react-native';
import { Text } from '../commons/ui/Text';
import { sliceReducer } from '../state/sliceReducer';

/** Stand-ins for what a feature has registered but not yet built. */
type Untyped = Record<string, unknown>;

export const placeholderSlice = sliceReducer<Untyped>({}, {});
export const placeholderResetSlice = sliceReducer<Untyped>({}, {}, { resets: true });

export function* placeholderWorker(): Generator<never> {}

export const placeholderScreen = (route: string) => () =>
  Promise.resolve({
    default: () =>
      createElement(
        View,
        { style: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' } },
        createElement(Text, null, route),
      ),
  });
