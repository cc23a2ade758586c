import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DialogCard } from '../ui/DialogCard';
import { colors } from '../ui/theme';
import { KTVButton } from './KTVButton';

type Props = {
  isModalVisible: boolean;
  yesButtonText: string;
  noButtonText: string;
  onPressYes: () => void;
  onPressNo: () => void;
  onDismiss: () => void;
  children: ReactNode;
};

/** A question with a body of its own. */
export const SettingModal = (props: Props) => (
  <DialogCard isVisible={props.isModalVisible} onClose={props.onDismiss}>
    {props.children}
    <View style={{ flexDirection: 'row-reverse', gap: 16 }}>
      <KTVButton buttonText={props.yesButtonText} onPress={props.onPressYes} style={{ flex: 1 }} />
      <KTVButton
        buttonText={props.noButtonText}
        onPress={props.onPressNo}
        color={colors.orangeTheme}
        style={{ flex: 1 }}
      />
    </View>
  </DialogCard>
);
