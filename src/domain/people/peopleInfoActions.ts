/*
 * Loads the saved people through `attempt`, which gets the action types for loading, success and
 * failure.
 */
import { bankApi } from '@/api/bankApi';
import {
  GET_PEOPLE_INFO_LIST_CARD_LESS_FAILURE,
  GET_PEOPLE_INFO_LIST_CARD_LESS_LOADING,
  GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';

/**
 * A missing list counts as empty, and people whose first item has no value are dropped before they
 * reach the store.
 */
export const getPeopleInfoList = () =>
  attempt(
    [
      GET_PEOPLE_INFO_LIST_CARD_LESS_LOADING,
      GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL,
      GET_PEOPLE_INFO_LIST_CARD_LESS_FAILURE,
    ],
    bankApi.getPeopleInformation,
    ({ people }) => ({ people: (people ?? []).filter(({ items }) => items?.[0]?.value) }),
  );
