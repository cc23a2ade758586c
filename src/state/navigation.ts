import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';
import { holdBackSwipe } from '@/platform/backSwipe';
import type * as features from '@/store/features';
import type { RouteName } from './routes';

type Feature = (typeof features)[keyof typeof features];
type Loader<Name extends RouteName> = Extract<Feature, { screens: Record<Name, unknown> }>['screens'][Name];
type NoParams = Record<string, never>;

/** A page's route parameters, as its `PageProps` declare them. */
export type RouteParams<Name extends RouteName> =
  Loader<Name> extends () => Promise<{ default: (props: infer Props) => void }>
    ? Props extends { route: { params?: infer Params } }
      ? Params
      : NoParams
    : NoParams;

/** Opens a page by its name, wherever in the tree it lies. */
type Open = <Name extends RouteName>(name: Name, params?: RouteParams<Name>) => void;

export type AppNavigation<OwnParams = unknown> = {
  /** Returns to the page if it is open already, closing what lies above it. */
  navigate: Open;
  /** Puts the page in the place of the one on top. */
  replace: Open;
  /** Opens the page once more even if it is open already. */
  push: Open;
  goBack: () => void;
  canGoBack: () => boolean;
  pop: (count: number) => void;
  popToTop: () => void;
  /** Changes some of the page's own parameters. */
  setParams(params: Partial<OwnParams>): void;
  /** Closes everything and shows the login page, or the main one: `navigation.reset(toLogin)`. */
  reset: (state: typeof toLogin | typeof toMain) => void;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
  isFocused: () => boolean;
  /** The state of the page's own navigator. */
  getState: () => { index: number; routes: { name: string }[]; routeNames: string[] };
  /** Only pages that lie in the drawer have these two. */
  toggleDrawer?: () => void;
  closeDrawer?: () => void;
};

export const toLogin: { index: 0; routes: [{ name: 'login' }] } = { index: 0, routes: [{ name: 'login' }] };
export const toMain: { index: 0; routes: [{ name: 'mainScreen' }] } = {
  index: 0,
  routes: [{ name: 'mainScreen' }],
};

export const useAppNavigation = () => useNavigation<AppNavigation>();

/**
 * The props of a page, and the one place that declares its route parameters: the type check holds every `navigate` to
 * them. Inside the page each may be missing, since a page must also open without any.
 *
 *     function CardInfo({ navigation, route }: PageProps<'cardInfo', { cardId: string }>)
 */
export type PageProps<Name extends RouteName, Params = NoParams> = {
  navigation: AppNavigation<Params>;
  route: { key: string; name: Name; params?: Partial<Params> };
};

type BackKey = {
  /** Whether the back key is held at the moment. Default: true. */
  isHeld?: boolean;
  /** Called in place of going back. */
  onPress?: () => void;
};

/**
 * Keeps Android's back key, and the iPhone's back swipe, from leaving the page while it is in front:
 *
 *     useBackKey({ isHeld: isSending });
 *     useBackKey({ onPress: decline });
 */
export function useBackKey({ isHeld = true, onPress }: BackKey) {
  const page = useNavigation();
  const press = useEffectEvent(() => {
    // A tab isn't told that it has been left if a page opens over the next one in the same moment.
    if (!page.isFocused()) return false;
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
