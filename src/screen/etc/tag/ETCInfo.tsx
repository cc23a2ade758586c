/*
 * Shows the details of one toll tag, the plate above a table of labelled values. usePageLoad runs
 * the inquiry with the serial and flags of the route, the answer is kept in info, and plate and
 * rows are both read from there. A failure replaces them with an offer to load again. While
 * loading, a spinner takes the place of the plate alone.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { TollTagDetails } from '@/api/answers/tollTags';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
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

/**
 * Pairs a field of info with the key of its label, in the order of the rows on the page. The
 * literal types kept by as const let info be indexed by field.
 */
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
  // The tag menu opens this route with the serial alone, so on that path both flags reach
  // getETCInfo as undefined.
  const { etcSerial = '', isDest, fromVC } = route.params ?? {};
  // Undefined until the inquiry answers, so the rows first stand with their labels and no values.
  const [info, setInfo] = useState<TollTagDetails['info']>();
  const { isLoading, failure, load, dialog } = usePageLoad(() =>
    getETCInfo(etcSerial, isDest, fromVC).then(setInfo),
  );

  return (
    <Screen>
      <BackHeader title={t('ETC.etcInformation')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {failure ? (
          <LoadAgain {...{ failure, isLoading, load }} />
        ) : (
          <>
            {isLoading ? (
              <Spinner style={styles.head} />
            ) : (
              <CarPlate carPlate={info?.carPlate} style={styles.head} />
            )}
            <Summary rows={labels.map(([field, label]) => ({ label: t(label), value: info?.[field] }))} />
          </>
        )}
      </ScrollView>
      <KTVButton buttonText={t('main.return')} onPress={() => navigation.goBack()} style={styles.button} />
      {dialog}
    </Screen>
  );
}

/**
 * The spinner and the plate share head, so the plate appears where the spinner was.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  head: { alignSelf: 'center', marginVertical: 8 },
  button: { width: 'auto', margin: 16 },
});
