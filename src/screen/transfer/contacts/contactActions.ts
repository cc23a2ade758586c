import { bankApi } from '../../../api/bankApi';
import type { Contact } from '../../../api/requestFields';
import { perform } from '../../../domain/operation/perform';
import {
  GET_CONTACT_DIST_LIST_FAILURE as failure,
  GET_CONTACT_DIST_LIST_SUCCESS,
  GET_CONTACT_DIST_LIST_LOADING as loading,
} from '../../../state/actionTypes';
import { attempt, refusal } from '../../../state/operations';

export const getContactDestinationsList = () =>
  attempt({ loading, failure }, async (dispatch) => {
    const answer = await bankApi.getContactDestinationsList();
    if (!answer.data.isSuccessful) throw refusal('getContactDestinationsList', answer);
    dispatch({ type: GET_CONTACT_DIST_LIST_SUCCESS, payload: { data: answer.data.destinations ?? [] } });
  });

export const addContactDestination = (contact: Contact) =>
  perform({
    type: 'addContactDestination',
    send: () => bankApi.addContactDestination(contact),
    refusalHasReceipt: () => false,
  });
