/*
 * Loads the destination book into the store, where an answer without a list counts as an empty
 * one, and sends new people to the bank. Adding leaves the stored list alone, so the caller has to
 * load it again.
 */
import { bankApi } from '@/api/bankApi';
import type { Contact } from '@/api/requestFields';
import { perform } from '@/domain/operation/perform';
import {
  GET_CONTACT_DIST_LIST_FAILURE,
  GET_CONTACT_DIST_LIST_LOADING,
  GET_CONTACT_DIST_LIST_SUCCESS,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';

/** Gives the text of a failure. */
export const getContactDestinationsList = () =>
  attempt(
    [GET_CONTACT_DIST_LIST_LOADING, GET_CONTACT_DIST_LIST_SUCCESS, GET_CONTACT_DIST_LIST_FAILURE],
    bankApi.getContactDestinationsList,
    ({ destinations }) => destinations ?? [],
  );

export const addContactDestination = (contact: Contact) =>
  perform({
    type: 'addContactDestination',
    name: 'PeopleInfo.peopleInfoBook',
    unknownText: 'common.outcomeUntold',
    send: () => bankApi.addContactDestination(contact),
    // A refused person thus has no receipt, and `useAddContact` leaves the form as it is.
    refusalHasReceipt: () => false,
  });
