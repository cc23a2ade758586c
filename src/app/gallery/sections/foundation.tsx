import { View } from 'react-native';
import { KTVButton as NewerButton } from '@/commons/components/KTVButton';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { isolate } from '@/commons/ui/isolate';
import { Layer } from '@/commons/ui/Layer';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { Opens, type Samples, State } from '../samples';

export const samples: Samples = {
  Text: () => {
    const { t } = useTranslation();
    return (
      <View style={{ gap: 4 }}>
        {(['Light', 'Medium', 'DemiBold', 'Bold', 'ExtraBold'] as const).map((weight) => (
          <Text key={weight} weight={weight}>
            {t('LoginScreen.login')} 0123456789 {weight}
          </Text>
        ))}
        <Text size={fonts.xlargFont} color={colors.orangeTheme} align="center">
          {t('main.close')} <Text weight="Bold">{isolate('6037-9911-1234-5678')}</Text>
        </Text>
        <Text align="end">{t('main.close')}</Text>
      </View>
    );
  },
  TextInput: () => {
    const { t } = useTranslation();
    return (
      <View style={{ gap: 8 }}>
        <TextInput accessibilityLabel={t('LoginScreen.login')} placeholder={t('LoginScreen.login')} />
        <TextInput accessibilityLabel="number" defaultValue="1250000" />
      </View>
    );
  },
  Row: () => (
    <Row style={{ gap: 8 }}>
      <Text>1</Text>
      <Text>2</Text>
      <Text>3</Text>
    </Row>
  ),
  Layer: () => {
    const { t } = useTranslation();
    return (
      <View>
        {(['center', 'bottom'] as const).map((position) => (
          <Opens key={position} name={position}>
            {(isOpen, close) => (
              <Layer isVisible={isOpen} onClose={close} position={position}>
                <View style={{ backgroundColor: 'white', padding: 24, width: '90%' }}>
                  <KTVButton buttonText={t('main.close')} onPress={close} />
                </View>
              </Layer>
            )}
          </Opens>
        ))}
      </View>
    );
  },
  'KTVButton, older kit': () => {
    const { t } = useTranslation();
    const buttonText = t('main.close');
    return (
      <View style={{ gap: 12 }}>
        <KTVButton buttonText={buttonText} />
        <KTVButton buttonText={buttonText} color={colors.orangeTheme} />
        <KTVButton buttonText={buttonText} icon="barcode" iconColor="white" color={colors.blue} />
        <State name="disable">
          <KTVButton buttonText={buttonText} disable />
        </State>
        <State name="loading">
          <KTVButton buttonText={buttonText} loading />
        </State>
      </View>
    );
  },
  'KTVButton, newer kit': () => {
    const { t } = useTranslation();
    return <NewerButton buttonText={t('main.close')} icon="TickIcon" iconColor="white" />;
  },
};
