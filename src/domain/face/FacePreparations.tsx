/*
 * Keeps the names of the ticked preparations in local state, which is lost on unmount, and calls
 * `onIdentify` only once none is missing.
 */
import { useState } from 'react';
import { CheckboxItem } from '@/commons/ktv/CheckboxItem';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';

/**
 * Each name is also the last part of its label's text key.
 */
const preparations = ['isLensCleaned', 'isLightOk', 'isFaceOk', 'isAlone'] as const;

type Props = { isLoading: boolean; onIdentify: () => void };

/** Four switches by which the customer gets ready for the film of their face, and the button that they free. */
export function FacePreparations({ isLoading, onIdentify }: Props) {
  const { t } = useTranslation();
  const [done, setDone] = useState<string[]>([]);

  // Adds or removes, so no name is in `done` twice. The button relies on that, as it compares
  // lengths only: three ticks give 3 < 4 and keep it disabled.
  const toggle = (name: string) =>
    setDone((former) =>
      former.includes(name) ? former.filter((other) => other !== name) : [...former, name],
    );

  return (
    <>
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
        onPress={onIdentify}
      />
    </>
  );
}
