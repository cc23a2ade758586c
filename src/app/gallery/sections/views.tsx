/*
 * Shows the display parts of the app, such as carousel, empty states, buttons, list footers and
 * loading signs, with translated texts. Most samples only lay out variants side by side, and their
 * handlers do nothing. The carousel and the checkbox sample keep state, since their parts are
 * controlled from outside and would not move or toggle without it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Accordion } from '@/commons/components/Accordion';
import { ActionButton } from '@/commons/components/ActionButton';
import { AppVersion } from '@/commons/components/AppVersion';
import { Carousel } from '@/commons/components/Carousel';
import { CheckboxItem } from '@/commons/components/CheckboxItem';
import { CopyToClipboardText } from '@/commons/components/CopyToClipboardText';
import { DotLoading } from '@/commons/components/DotLoading';
import { EmptyState } from '@/commons/components/EmptyState';
import { IconWithText } from '@/commons/components/IconWithText';
import { SettingItem } from '@/commons/components/SettingItem';
import { UpdateBox } from '@/commons/components/UpdateBox';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { EmptyComponent, LoadAgain } from '@/commons/ktv/EmptyComponent';
import { KTVIconButton } from '@/commons/ktv/KTVIconButton';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { CardFace } from '@/commons/ui/CardFace';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { Samples } from '../samples';

/**
 * A big card has a fixed size of 320 by 200 and is centred. Otherwise only the height of 160 is
 * set, and the width is left to the parent. The hidden overflow cuts the card face to the rounded
 * corners.
 */
const Card = ({ name, big = false }: { name: string; big?: boolean }) => (
  <View
    style={{
      height: big ? 200 : 160,
      margin: 8,
      padding: 16,
      borderRadius: 12,
      overflow: 'hidden',
      alignSelf: big ? 'center' : undefined,
      width: big ? 320 : undefined,
    }}
  >
    <CardFace bank="Olvana" />
    <Text weight="Bold">{name}</Text>
  </View>
);

export const samples: Samples = {
  Carousel: () => {
    // Carousel doesn't own its position: it reports a change through setIndex and gets the new
    // index back. The text below reads the same state, so it names the current card.
    const [index, setIndex] = useState(0);
    const { t } = useTranslation();
    const cards = ['1', '2', '3'].map((number) => `${t('transferMoney.card')} ${number}`);
    // The second carousel has a single card, so its index stays 0 and setIndex can be empty. Its
    // renderItem uses the second argument, alone, to choose the big card; the first carousel
    // ignores that argument.
    return (
      <View style={{ marginHorizontal: -16 }}>
        <Carousel
          data={cards}
          index={index}
          setIndex={setIndex}
          renderItem={({ item }) => <Card name={item} />}
        />
        <Text align="center">{cards[index]}</Text>
        <Carousel
          data={cards.slice(0, 1)}
          index={0}
          setIndex={() => {}}
          renderItem={({ item }, alone) => <Card name={item} big={alone} />}
        />
      </View>
    );
  },
  EmptyState: () => {
    const { t } = useTranslation();
    // The third one replaces the icon and adds a button, which needs both haveButton and a text
    // here.
    return (
      <View style={{ gap: 12 }}>
        <EmptyState description={t('common.noResultFound')} />
        <EmptyState type="info" description={t('dashboard.cheque.pichakHeaderDescription')} />
        <EmptyState
          type="info"
          description={t('main.connectionError')}
          icon={<Picture name="CautionIcon" color={colors.white} />}
          haveButton
          buttonText={t('common.next')}
        />
      </View>
    );
  },
  'SettingItem, IconWithText, AppVersion': () => {
    const { t } = useTranslation();
    // The second SettingItem has no icon, to show the row without one. AppVersion gets a box of
    // its own with a height of 48.
    return (
      <View style={{ gap: 12 }}>
        <SettingItem label={t('common.settings')} icon={<Picture name="SettingIcon" />} onPress={() => {}} />
        <SettingItem label={t('common.profile')} onPress={() => {}} />
        <IconWithText
          icon={<Picture name="LogoIcon" size={64} />}
          text={t('common.olvanaBank')}
          subText={t('LoginScreen.mobileBank')}
        />
        <View style={{ height: 48 }}>
          <AppVersion />
        </View>
      </View>
    );
  },
  'ActionButton, UpdateBox': () => {
    const { t } = useTranslation();
    // Only the first button sets a background; the others show the default, idle and loading. The
    // loading UpdateBox gets no onPress.
    return (
      <View style={{ gap: 12 }}>
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ActionButton label={t('common.next')} backgroundColor={colors.orangeTheme} />
          <ActionButton label={t('common.goBack')} />
          <ActionButton label={t('common.goBack')} loading />
        </View>
        <UpdateBox description={t('main.updateList')} onPress={() => {}} />
        <UpdateBox description={t('main.updateList')} loading />
      </View>
    );
  },
  'CheckboxItem, Accordion, DotLoading, Spinner, CopyToClipboardText': () => {
    const { t } = useTranslation();
    // One flag drives three parts. It starts true: the first box is checked, the second unchecked
    // and the accordion open. Pressing the first box or the accordion's header flips all three.
    // The second box has no onPress and so changes only along with them.
    const [isOpen, setOpen] = useState(true);
    // The text to copy is the bare digits, while the child shows them grouped with hyphens. The
    // two are separate strings and have to be changed together.
    return (
      <View style={{ gap: 12 }}>
        <CheckboxItem value={isOpen} onPress={() => setOpen(!isOpen)} label={t('transferMoney.card')} />
        <CheckboxItem
          value={!isOpen}
          label={t('transferMoney.account')}
          icon={<Picture name="AccountIcon" />}
        />
        <Accordion title={t('common.profile')} isOpen={isOpen} handleToggle={() => setOpen(!isOpen)}>
          <Text style={{ padding: 16 }}>{t('common.noResultFound')}</Text>
        </Accordion>
        <DotLoading text={t('common.loadingData')} />
        <Spinner />
        <CopyToClipboardText title={t('transferMoney.card')} text="6037991112345678">
          <Text>{isolate('6037-9911-1234-5678')}</Text>
        </CopyToClipboardText>
      </View>
    );
  },
  'EmptyComponent, ListFooterComponent, DashedSeprator': () => {
    const { t } = useTranslation();
    // LoadAgain is given a failure text with isLoading false, the state in which a load has failed
    // and may be tried again. The footer appears both idle and loading.
    return (
      <View>
        <EmptyComponent text={t('main.emptyWarning')} style={{ marginTop: 0 }} />
        <LoadAgain failure={t('common.noInternet')} isLoading={false} load={() => {}} />
        <DashedSeprator />
        <DashedSeprator color="#FBB47B" />
        <ListFooterComponent text={t('main.updateList')} />
        <ListFooterComponent text={t('main.updateList')} loading />
      </View>
    );
  },
  KTVIconButton: () => {
    const { t } = useTranslation();
    // Three states in a row: pressable, disabled with a badge of 2, and not clickable with large
    // text. The last two have no onPress.
    return (
      <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
        <KTVIconButton icon="statement" text={t('transferMoney.account')} onPress={() => {}} />
        <KTVIconButton icon="card" text={t('transferMoney.card')} disable BadgeCount={2} />
        <KTVIconButton icon="refresh" text={t('main.updateList')} clickable={false} largeText />
      </View>
    );
  },
};
