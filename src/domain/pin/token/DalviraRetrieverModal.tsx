import { useState } from 'react';
import { View } from 'react-native';
import { numPadReturnType } from '@/bank/labels';
import { KTVButton } from '@/commons/components/KTVButton';
import { Sheetalus } from '@/commons/components/Sheetalus';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { isFaceSensor, useBiometricChoice } from '@/domain/gate/biometricChoice';
import { useTranslation } from '@/i18n';
import { biometrics } from '@/platform/biometrics';
import { getDynamicPassFromDalvira } from './tokenCodes';
import { tokenPassword } from './tokenPassword';

type Props = {
  isOpen: boolean;
  onCancel: () => void;
  /** The card whose one-time password is wanted. */
  cardNumber?: string;
  /** Takes that password. The sheet stays open until its owner closes it. */
  onOk: (password: string) => void;
  /** Takes the text to show when the token's own password was wrong. */
  onFail: (message: string) => void;
};

/** Takes a card's one-time password from the token in this app, for whoever knows the token's own password. */
export function DalviraRetrieverModal({ isOpen, onCancel, cardNumber, onOk, onFail }: Props) {
  const { t } = useTranslation();
  const [entry, setEntry] = useState('');
  const { sensor, isOn: canUseSensor } = useBiometricChoice('dalviraFingerPrintLogin');

  const handOver = async () => {
    setEntry('');
    // The token shows its own failures.
    await getDynamicPassFromDalvira(cardNumber).then(onOk, () => {});
  };
  const check = async () => {
    setEntry('');
    if (await tokenPassword.verify(entry)) await handOver();
    else onFail(t('dalvira.dalviraEntranceError'));
  };
  const recognise = async () => {
    const isOwner = await biometrics.ask().catch(() => false);
    if (isOwner && (await tokenPassword.isSet())) await handOver();
  };

  return (
    <Sheetalus isOpen={isOpen} title={t('common.pageTitles.dalvira')} onClose={onCancel}>
      <View style={{ width: '100%', padding: 16, gap: 16 }}>
        <Text color={colors.grayDarker} align="center">
          {t('dalvira.eCounterEntrance')}
        </Text>
        <KTVTextInput
          input={entry}
          maxLength={12}
          onChangeText={setEntry}
          placeholder={t('common.password')}
          renderRight={() =>
            canUseSensor && (
              <KTVIcon
                name={isFaceSensor(sensor) ? 'faceid' : 'fingerprint'}
                color="#707070"
                size={30}
                onPress={recognise}
              />
            )
          }
          returnKeyType={numPadReturnType()}
          secureTextEntry
        />
        <KTVButton
          buttonText={t('common.confirm')}
          color={colors.green}
          disable={entry === ''}
          onPress={check}
        />
      </View>
    </Sheetalus>
  );
}
