/*
 * Holds the state of the branch map and the actions that change it. One list, from the store or
 * from the bundled table, feeds the search, the pins and the lookup of a pressed pin, so that a
 * pin's index fits the place it opens. Choosing a place and locating the customer both move the
 * map by setting `goal`.
 */
import { useCallback, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { SEARCH_DELAY, useIsSettled } from '@/commons/ui/useIsSettled';
import branchesData from '@/domain/branches/branchesData.json';
import { getBranches } from '@/domain/branches/getBranches';
import { askForLocation } from '@/domain/branches/openBranches';
import { searchBranches } from '@/domain/branches/searchBranches';
import { useTranslation } from '@/i18n';
import { getPosition, type Position } from '@/platform/position';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type Place, pinsOf, positionOf } from './places';

/**
 * In milliseconds; exported so that the test can recognise this timer among others.
 */
export const REFRESH_DELAY = 10_000;

type Goal = Position & { turn: number };

/**
 * `turn` makes each goal differ from the one before, even at the same position: the first gets 1,
 * a second press of the locate button 2.
 */
const after = (former: Goal | undefined, position: Position) => ({
  ...position,
  turn: (former?.turn ?? 0) + 1,
});

export function useBranchsScreen() {
  const { language } = useTranslation();
  const dispatch = useAppDispatch();
  // Decided by `isLoaded` and not by length, so an empty list from the bank also replaces the
  // table.
  const places = useAppSelector(({ branches }): Place[] =>
    branches.isLoaded ? branches.list : branchesData,
  );
  const [searchTerm, setSearchTerm] = useState('');
  // Keeps the place itself, so an open card survives a change of the list.
  const [selectedBranch, setSelectedBranch] = useState<Place>();
  const [goal, setGoal] = useState<Goal>();
  const [here, setHere] = useState<Position>();

  /** Without the permission or a fix the map stays where it is. */
  const locate = async ({ isAsked }: { isAsked: boolean }) => {
    const position = (await askForLocation()) && (await getPosition().catch(() => undefined));
    if (!position) return;
    // Set even if the goal stays, so the map learns the customer's position without moving there.
    setHere(position);
    // A slow first fix doesn't take the map away from a branch that was chosen meanwhile.
    setGoal((former) => (former && !isAsked ? former : after(former, position)));
  };

  useOnOpen(() => {
    // Not awaited: the refresh timer must not depend on an answer about the location.
    locate({ isAsked: false });
    // Outlives the page, so that the next visit has the list. If it fails, the places at hand will do.
    setTimeout(() => dispatch(getBranches()), REFRESH_DELAY);
  });

  // Needs no dependencies, as it uses only setters and module functions and gets the former goal
  // from the updater. Its constant identity keeps `onPressPin`, and so the map, from changing with
  // each keystroke.
  const selectBranch = useCallback((place: Place) => {
    Keyboard.dismiss();
    setSearchTerm('');
    setSelectedBranch(place);
    const position = positionOf(place);
    // A place without a position is still selected, but the map stays put.
    if (position) setGoal((former) => after(former, position));
  }, []);

  const isSettled = useIsSettled(searchTerm, SEARCH_DELAY);
  // The pins depend on the code alone; going from a branch to its cash machine with the same code
  // does not rebuild them.
  const selectedCode = selectedBranch?.branchCode;

  return {
    searchTerm,
    setSearchTerm,
    /** Undefined while the customer types. */
    found: useMemo(
      () => (searchTerm && isSettled ? searchBranches(places, searchTerm) : undefined),
      [places, searchTerm, isSettled],
    ),
    selectedBranch,
    selectBranch,
    dismissBranch: () => setSelectedBranch(undefined),
    // The wrapper keeps the press event from arriving as the options of `locate`.
    locate: () => locate({ isAsked: true }),
    map: {
      pins: useMemo(() => pinsOf(places, selectedCode, language), [places, selectedCode, language]),
      goal,
      here,
      onPressPin: useCallback((id: number) => places[id] && selectBranch(places[id]), [places, selectBranch]),
    },
  };
}
