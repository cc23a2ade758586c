import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { askPermissions } from '@/platform/permissions';
import { WebPage } from '@/platform/WebPage';
import type { PageProps } from '@/state/navigation';

/** One service of the e-counter. Some of them film the customer; the page opens whatever the phone allows. */
export default function WebViewScreean({
  navigation,
  route,
}: PageProps<'webViewScreen', { link: string; title: string }>) {
  const { link, title } = route.params ?? {};
  useEffect(() => void askPermissions(['camera', 'microphone']).catch(() => {}), []);
  return (
    <StandalonePage title={title} navigation={navigation} onBack={navigation.goBack}>
      <View style={StyleSheet.absoluteFill}>
        <WebPage address={link} usesMedia />
      </View>
    </StandalonePage>
  );
}
