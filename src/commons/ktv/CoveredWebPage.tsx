import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { Spinner } from '../ui/Spinner';
import { colors, themeColors } from '../ui/theme';

/** A web page that fills what is left of the screen, behind a spinner until it has loaded. */
export function CoveredWebPage(page: Omit<WebPageProps, 'onLoaded'>) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={{ flex: 1 }}>
      <WebPage {...page} onLoaded={() => setLoaded(true)} />
      {!isLoaded && (
        <View style={[StyleSheet.absoluteFill, { justifyContent: 'center', backgroundColor: colors.white }]}>
          <Spinner color={themeColors.secondaryColor} />
        </View>
      )}
    </View>
  );
}
