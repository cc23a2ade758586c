import { useState } from 'react';
import { View } from 'react-native';
import { CheckboxItem } from '../../../commons/ktv/CheckboxItem';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { Text } from '../../../commons/ui/Text';
import { useTranslation } from '../../../i18n';
import { formStyle } from '../LoginFrame';
import { useFaceActivation } from './useFaceActivation';

const preparations = ['isLensCleaned', 'isLightOk', 'isFaceOk', 'isAlone'] as const;

/** Lets the customer prepare for the film of their face, then makes it. */
export function VerifyByFace() {
  const { t } = useTranslation();
  const { isLoading, identify } = useFaceActivation();
  const [done, setDone] = useState<string[]>([]);

  const toggle = (name: string) =>
    setDone((former) =>
      former.includes(name) ? former.filter((other) => other !== name) : [...former, name],
    );

  return (
    <View style={formStyle}>
      <Text align="center">{t('faceDetection.description')}</Text>
      {preparations.map((name) => (
        <CheckboxItem
          key={name}
          value={done.includes(name)}
          onPress={() => toggle(name)}
          label={t(`faceDetection.${name}`)}
        />
      ))}
      <KTVButton
        buttonText={t('faceDetection.identification')}
        disable={done.length < preparations.length}
        loading={isLoading}
        onPress={() => identify()}
      />
    </View>
  );
}
