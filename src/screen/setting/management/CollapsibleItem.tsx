/*
 * Draws a white box whose title row is a button and whose content is there only while the section
 * is open. It holds no state: the parent decides through `isCollapsed` and has to flip that in
 * `onPress`. Collapsing unmounts the children, so whatever state they hold is lost.
 */
import type { ReactNode } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { sectionSpring } from '@/commons/ui/sectionSpring';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { whiteBox } from '../SettingItem';

type Props = { title: string; isCollapsed: boolean; onPress: () => void; children: ReactNode };

/** A section that opens under its title. */
export const CollapsibleItem = ({ title, isCollapsed, onPress, children }: Props) => (
  <View style={whiteBox}>
    <Pressable
      aria-expanded={!isCollapsed}
      onPress={() => {
        // This animates the next layout change only, so it has to come before the call that makes
        // the parent open or close the section.
        LayoutAnimation.configureNext(sectionSpring);
        onPress();
      }}
      style={{ borderRadius: 4, backgroundColor: isCollapsed ? colors.white : colors.grayHeader }}
    >
      <Row style={{ height: 50, paddingHorizontal: 16, justifyContent: 'space-between' }}>
        <Text weight="Bold" color={isCollapsed ? colors.grayText : colors.white}>
          {title}
        </Text>
        <Picture
          name={isCollapsed ? 'down' : 'chevron-up'}
          color={isCollapsed ? colors.orangeTheme : colors.white}
        />
      </Row>
    </Pressable>
    {!isCollapsed && children}
  </View>
);
