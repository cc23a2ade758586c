import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { onBackKey } from '../platform/backKey';
import { holdBackSwipe } from '../platform/backSwipe';
import type { ParamKey, RouteName } from './routes';

/** What may be handed to a page. A page must also accept being opened with nothing. */
export type RouteParams<Name extends RouteName> = [ParamKey<Name>] extends [never]
  ? Record<string, never>
  : { [Key in ParamKey<Name>]?: unknown };

/** Opens a page by its name, wherever in the tree it lies. */
type Open = <Name extends RouteName>(name: Name, params?: RouteParams<Name>) => void;

export type AppNavigation = {
  /** Returns to the page if it is open already, closing what lies above it. */
  navigate: Open;
  /** Puts the page in the place of the one on top. */
  replace: Open;
  /** Opens the page once more even if it is open already. */
  push: Open;
  goBack: () => void;
  pop: (count: number) => void;
  popToTop: () => void;
  /** Merges these into the parameters of the own page. */
  setParams: (params: { [Key in ParamKey<RouteName>]?: unknown }) => void;
  /** Closes everything and shows the login page: `navigation.reset(toLogin)`. */
  reset: (state: typeof toLogin) => void;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
  isFocused: () => boolean;
  /** The pages beside the own one, and which of them shows. */
  getState: () => { index: number; routes: { name: string }[] };
  /** Only pages that lie in the drawer have these two. */
  toggleDrawer?: () => void;
  closeDrawer?: () => void;
};

export const toLogin: { index: 0; routes: [{ name: 'login' }] } = { index: 0, routes: [{ name: 'login' }] };

export const useAppNavigation = () => useNavigation<AppNavigation>();

/**
 * What every page is given. A page says which kinds of values it expects, as far as it reads them:
 *
 *     function CardInfo({ navigation, route }: PageProps<'cardInfo', { cardId: string }>)
 */
export type PageProps<Name extends RouteName, Values = unknown> = {
  navigation: AppNavigation;
  route: {
    key: string;
    name: Name;
    params?: { [Key in ParamKey<Name>]?: Key extends keyof Values ? Values[Key] : unknown };
  };
};

type BackKey = {
  /** Whether the page holds it at the moment; always, unless given. */
  isHeld?: boolean;
  /** What a press does in place of going back; nothing, unless given. */
  onPress?: () => void;
};

/**
 * Lets the page in front hold the back key, and with it the iPhone's back swipe:
 *
 *     useBackKey({ isHeld: isSending });
 *     useBackKey({ onPress: decline });
 */
export function useBackKey({ isHeld = true, onPress }: BackKey) {
  const page = useNavigation();
  const press = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  useFocusEffect(
    useCallback(() => {
      if (!isHeld) return undefined;
      const ends = [onBackKey(() => press()), holdBackSwipe(page)];
      return () => {
        for (const end of ends) end();
      };
    }, [isHeld, page]),
  );
}
