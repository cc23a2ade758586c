/*
 * Shows two checkboxes that share one choice, so checking one unchecks the other.
 */
import { useState } from 'react';
import { CheckboxItem } from '@/commons/ktv/CheckboxItem';
import { useTranslation } from '@/i18n';
import type { Samples } from '../samples';

const preparations = ['isLensCleaned', 'isLightOk'] as const;

export const samples: Samples = {
  CheckboxItem: () => {
    const { t } = useTranslation();
    // Typed as string because it also holds '', which matches neither name: pressing the checked
    // box leaves both off.
    const [chosen, setChosen] = useState<string>(preparations[0]);
    return preparations.map((name) => (
      <CheckboxItem
        key={name}
        value={name === chosen}
        onPress={() => setChosen(name === chosen ? '' : name)}
        label={t(`faceDetection.${name}`)}
      />
    ));
  },
};
