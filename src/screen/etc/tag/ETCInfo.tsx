import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { TollTagDetails } from '@/api/answers/tollTags';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { Summary } from '@/domain/operation/Summary';
import { getETCInfo } from '@/domain/pickers/inquiries';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CarPlate } from '../CarPlate';

type Params = {
  etcSerial: string;
  /** The tag may be somebody else's. */
  isDest: boolean;
  /** Nobody has logged in. */
  fromVC: boolean;
};

const labels = [
  ['serial', 'ETC.etcSerial'],
  ['status', 'ETC.etcStatus'],
  ['type', 'ETC.etcType'],
  ['car', 'ETC.etcCar'],
  ['owner', 'ETC.owner'],
  ['mobileNumber', 'ETC.mobileNumber'],
  ['postalCode', 'ETC.postalCode'],
  ['address', 'ETC.address'],
] as const;

/** The counter opens it too, so it reads nothing that needs a login. */
export default function ETCInfo({ navigation, route }: PageProps<'etcInfo', Params>) {
  const { t } = useTranslation();
  const { etcSerial = '', isDest, fromVC } = route.params ?? {};
  const [answer, setAnswer] = useState<{ info?: TollTagDetails['info']; serverError?: string }>();

  useEffect(() => {
    let isWanted = true;
    setAnswer(undefined);
    getETCInfo(etcSerial, isDest, fromVC).then(
      (info) => isWanted && setAnswer({ info }),
      (serverError: string) => isWanted && setAnswer({ serverError }),
    );
    return () => {
      isWanted = false;
    };
  }, [etcSerial, isDest, fromVC]);

  return (
    <Screen>
      <BackHeader title={t('ETC.etcInformation')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {answer ? (
          <CarPlate carPlate={answer.info?.carPlate} style={styles.head} />
        ) : (
          <Spinner style={styles.head} />
        )}
        <Summary rows={labels.map(([field, label]) => ({ label: t(label), value: answer?.info?.[field] }))} />
      </ScrollView>
      <KTVButton buttonText={t('main.return')} onPress={() => navigation.goBack()} style={styles.button} />
      <FailureDialog text={answer?.serverError} onDismiss={() => setAnswer({})} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  head: { alignSelf: 'center', marginVertical: 8 },
  button: { width: 'auto', margin: 16 },
});
