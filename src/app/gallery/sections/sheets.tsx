/*
 * Puts each kind of bottom sheet behind an Opens entry, which hands its child function an isOpen
 * flag and a close function. The samples wire these two to whatever the sheet calls them:
 * isVisible and closeModal, visible and onDismiss, or isOpen and onClose. Most sheets hold the
 * same small form, so that they can be compared with equal content.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { ShareOptionsSheet } from '@/commons/components/ShareOptionsSheet';
import { Sheetalus } from '@/commons/components/Sheetalus';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { ActionSheet } from '@/commons/ktv/ActionSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { ModalSheet } from '@/commons/ktv/ModalSheet';
import { OverlaySheet } from '@/commons/ktv/OverlaySheet';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { Opens, type Samples } from '../samples';

/**
 * The submit button has no handler, so pressing it does not close the sheet around the form.
 */
function Form({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={{ width: '100%', padding: 24, gap: 16 }}>
      <Text>{t('TransferScreen.emptyWarning')}</Text>
      {children}
      <KTVButton buttonText={t('common.submit')} />
    </View>
  );
}

/**
 * Handed to the sheets as a function, not as an element. Because it uses a hook, a sheet that
 * calls it directly must do so on every render and in the same order.
 */
function Title() {
  const { t } = useTranslation();
  return (
    <Text weight="Bold" size={fonts.largFont}>
      {t('GiftCard.getActivationCode')}
    </Text>
  );
}

export const samples: Samples = {
  OverlaySheet: () => (
    <Opens name="OverlaySheet">
      {(isOpen, close) => (
        <OverlaySheet isVisible={isOpen} closeModal={close} renderRight={Title}>
          <Form />
        </OverlaySheet>
      )}
    </Opens>
  ),
  // The second entry differs from the first by renderLeft alone, which adds a step count beside
  // the title.
  ModalSheet: () => (
    <View>
      <Opens name="ModalSheet">
        {(isOpen, close) => (
          <ModalSheet isVisible={isOpen} closeModal={close} renderRight={Title}>
            <Form />
          </ModalSheet>
        )}
      </Opens>
      <Opens name="renderLeft">
        {(isOpen, close) => (
          <ModalSheet
            isVisible={isOpen}
            closeModal={close}
            renderRight={Title}
            renderLeft={() => <Text align="end">2 / 3</Text>}
          >
            <Form />
          </ModalSheet>
        )}
      </Opens>
    </View>
  ),
  ActionSheet: () => (
    <Opens name="ActionSheet">
      {(isOpen, close) => (
        <ActionSheet visible={isOpen} onDismiss={close} content={<Form />}>
          <Form />
        </ActionSheet>
      )}
    </Opens>
  ),
  // The locked sheet is given neither close nor a close button, so this sample offers it no way to
  // tell Opens that it should close.
  Sheetalus: () => {
    const { t } = useTranslation();
    const title = t('common.pageTitles.dalvira');
    return (
      <View>
        <Opens name="Sheetalus">
          {(isOpen, close) => (
            <Sheetalus isOpen={isOpen} onClose={close} title={title}>
              <Form />
            </Sheetalus>
          )}
        </Opens>
        <Opens name="locked">
          {(isOpen) => (
            <Sheetalus isOpen={isOpen} locked showCloseButton={false} title={title}>
              <Form />
            </Sheetalus>
          )}
        </Opens>
      </View>
    );
  },
  SheetModalNew: () => (
    <Opens name="SheetModalNew">
      {(isOpen, close) => (
        <SheetModalNew isOpen={isOpen} onClose={close}>
          <Form />
        </SheetModalNew>
      )}
    </Opens>
  ),
  // Both share choices just close the sheet; nothing is shared from here.
  ShareOptionsSheet: () => (
    <Opens name="ShareOptionsSheet">
      {(isOpen, close) => (
        <ShareOptionsSheet isOpen={isOpen} onClose={close} onShareText={close} onShareImage={close} />
      )}
    </Opens>
  ),
  ScrollableBottemSheet: () => {
    const { t } = useTranslation();
    // The entries cover different shapes: code 2 is marked with isEnable false, the others leave
    // that flag out, and code 3 carries its text in value where the first two use name.
    const list = [
      { code: 1, name: t('common.sendText') },
      { code: 2, name: t('common.sendImage'), isEnable: false },
      { code: 3, value: t('common.options') },
    ];
    // Draws the sheet twice, without and with back. The boolean is turned into a string to serve
    // as the React key. A height of 320 is set only with back; otherwise undefined counts as not
    // passed.
    return (
      <View>
        {[false, true].map((back) => (
          <Opens key={String(back)} name={back ? 'back' : 'ScrollableBottemSheet'}>
            {(isOpen, close) => (
              <ScrollableBottemSheet
                isOpen={isOpen}
                onClose={close}
                title={t('dashboard.cheque.chequeOperation')}
                icon={<Picture name="ReasonIcon" color={colors.orageNew} />}
                list={list}
                onSelect={close}
                back={back}
                height={back ? 320 : undefined}
              />
            )}
          </Opens>
        ))}
      </View>
    );
  },
};
