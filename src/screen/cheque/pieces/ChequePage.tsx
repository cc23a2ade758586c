import { type ComponentRef, type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { KeyboardScroll } from '@/commons/ui/KeyboardScroll';
import { SectionBar } from '@/commons/ui/SectionBar';
import { useAppNavigation } from '@/state/navigation';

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

type StepProps = {
  footer?: ReactNode;
  /** It scrolls to its end whenever it grows or shrinks. */
  followsEnd?: boolean;
  children?: ReactNode;
};

/** One step of a page: what scrolls, over its buttons. */
export function Step({ footer, followsEnd, children }: StepProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <View style={styles.step}>
      <KeyboardScroll ref={list} showsVerticalScrollIndicator={false}>
        <View onLayout={followsEnd ? () => list.current?.scrollToEnd() : undefined}>{children}</View>
      </KeyboardScroll>
      {!!footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, width: '100%' },
  footer: { flexDirection: 'row', paddingTop: 12 },
});
