import { isLoaded, loadAsync } from 'expo-font';
import { useEffect, useReducer } from 'react';
import { Text } from '@/commons/ui/Text';
import { faceOf } from './pens';

type Props = { font?: string; size: number; color?: string; text: string };

/** One line in a pen, whose file is fetched at first need. Until then, or if that fails, the app's face writes. */
export function PenText({ font, size, color, text }: Props) {
  const face = faceOf(font);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const ready = face && isLoaded(face.name) ? face : undefined;

  useEffect(() => {
    if (face && !ready) loadAsync(face.name, face.file()).then(redraw, () => {});
  }, [face, ready]);

  return (
    <Text
      face={ready?.name}
      size={size * (ready?.scale ?? 1)}
      weight="Bold"
      color={color}
      align="center"
      keepsDigits
      // Nastaliq climbs far above and below its line.
      style={{ lineHeight: size * 2.5 }}
    >
      {ready?.latinBlank ? text.replace(/([!-~]) (?=[!-~])/g, `$1${ready.latinBlank}`) : text}
    </Text>
  );
}
