import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StandalonePage } from '../../../commons/components/StandalonePage';
import { SectionBar } from '../../../commons/ui/SectionBar';
import { useAppNavigation } from '../../../state/navigation';

/** Stands in for the bottom tabs, which lie beneath the cheque pages. */
function SectionTabs() {
  const navigation = useAppNavigation();
  return <SectionBar current="chequeScreen" onPress={(section) => navigation.navigate(section)} />;
}

type PageProps = {
  title: string;
  /** Unless given, the arrow closes the page. */
  onBack?: () => void;
  hasTabs?: boolean;
  children?: ReactNode;
};

/** The frame of the digital cheques' pages. */
export function ChequePage({ title, onBack, hasTabs, children }: PageProps) {
  const navigation = useAppNavigation();
  return (
    <StandalonePage
      title={title}
      hasDrawer
      onBack={onBack ?? (() => navigation.goBack())}
      navigation={navigation}
      hasTabs={hasTabs}
      tabsComponent={<SectionTabs />}
    >
      {children}
    </StandalonePage>
  );
}

/** One step of a page: what scrolls, over its buttons. */
export const Step = ({ footer, children }: { footer?: ReactNode; children?: ReactNode }) => (
  <View style={styles.step}>
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      {children}
    </ScrollView>
    {!!footer && <View style={styles.footer}>{footer}</View>}
  </View>
);

const styles = StyleSheet.create({
  step: { flex: 1, width: '100%' },
  footer: { flexDirection: 'row', paddingTop: 12 },
});
