import { Text as PlatformText, type TextProps } from 'react-native';

export function Text(props: TextProps) {
  return <PlatformText allowFontScaling={false} {...props} />;
}
