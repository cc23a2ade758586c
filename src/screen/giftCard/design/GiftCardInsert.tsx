/*
 * Lets the customer pick a card frame, narrowed down by category, and hands its id to the text
 * step as a route parameter. The frames and categories come from the gift slice, which the page
 * fills itself through getSpecifications when it holds no images. The chosen categories and the
 * panel's width are local state, so another visit that mounts the page anew starts from the
 * defaults.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { Screen } from '@/commons/ktv/Screen';
import { Pressable } from '@/commons/ui/Pressable';
import { Spinner } from '@/commons/ui/Spinner';
import { InfoBox } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { Card } from '../card/Card';
import { getSpecifications, type Mode } from '../giftCardActions';
import { useOffer } from '../useOffer';
import { CategoryPanel } from './CategoryPanel';
import { framesOf, toggleCategory } from './categories';

/** The first step of an order: the frame. */
export default function GiftCardInsert({
  navigation,
  route,
}: PageProps<'giftCardChoosingFrame', { type: Mode }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Left undefined, the type makes giftCardActions use the logged-in client.
  const type = route.params?.type;
  const { images, imageCategories } = useAppSelector(({ gift }) => gift);
  // A card's tile leads here without the list, which would have loaded the frames.
  const { isLoading, failure, load, dialog } = usePageLoad(
    () => dispatch(getSpecifications(type)),
    images.length > 0,
  );
  const { pictureAt } = useOffer();
  // Undefined until a category is pressed. That differs from an empty array, which means that the
  // customer has deselected everything and which framesOf answers with every enabled frame.
  const [chosen, setChosen] = useState<string[]>();
  const [isExpanded, setExpanded] = useState(false);
  // On a screen 400 wide a card takes 280, or 200 beside the expanded panel. The list's content
  // and the cards share this width.
  const width = useScreenWidth() * (isExpanded ? 0.5 : 0.7);
  // Worked out on each render, because the categories may arrive after the first one and an
  // initial state would stay empty. With categories 3 and 5 it starts as ['3']; toggling builds on
  // this value, so the first press keeps or removes that default.
  const selection = chosen ?? imageCategories.slice(0, 1).map(({ id }) => String(id));

  // A failure takes over the page only while there are no frames; with frames in the slice they
  // stay usable.
  return (
    <Screen>
      <BackHeader title={t('GiftCard.choosingCard')} onBack={navigation.goBack} />
      {isLoading ? (
        <Spinner style={styles.body} />
      ) : failure && !images.length ? (
        <LoadAgain {...{ failure, isLoading, load }} style={styles.failure} />
      ) : (
        <View style={[styles.body, { flexDirection: 'row' }]}>
          <FlatList
            data={framesOf(selection, images)}
            keyExtractor={({ id }) => String(id)}
            style={styles.body}
            contentContainerStyle={[styles.frames, { width }]}
            ListHeaderComponent={<InfoBox text={t('GiftCard.frameInfo')} />}
            renderItem={({ item, index }) => (
              <Pressable
                accessibilityLabel={`${t('GiftCard.choosingCard')} ${index + 1}`}
                onPress={() =>
                  navigation.navigate('giftCardChoosingText', { type, giftCardProfileImageId: item.id })
                }
              >
                <Card background={pictureAt(item.address)} width={width} />
              </Pressable>
            )}
          />
          <CategoryPanel
            categories={imageCategories}
            selection={selection}
            onPress={(id) => setChosen(toggleCategory(selection, id, imageCategories))}
            isExpanded={isExpanded}
            onToggle={() => setExpanded(!isExpanded)}
          />
        </View>
      )}
      {dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  failure: { padding: 16 },
  frames: { alignSelf: 'center', paddingVertical: 16, gap: 16 },
});
